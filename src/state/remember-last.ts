/** Gives the very same result for the same value, so that whoever subscribes later is told nothing new. */
export function rememberLast<Value extends object, Result>(derive: (value: Value) => Result) {
  let last: { value: Value; result: Result } | undefined;
  return (value: Value): Result => {
    if (last?.value !== value) last = { value, result: derive(value) };
    return last.result;
  };
}
