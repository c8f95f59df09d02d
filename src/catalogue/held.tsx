import { type ReactElement, useState } from 'react';

type HeldProps<Value> = {
  start: Value;
  children: (value: Value, setValue: (value: Value) => void) => ReactElement;
};

/** Keeps the value of a component that only shows what it is given. */
export function Held<Value>({ start, children }: HeldProps<Value>) {
  const [value, setValue] = useState(start);
  return children(value, setValue);
}
