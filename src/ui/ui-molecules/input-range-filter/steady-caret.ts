/** Phones keep the caret in its place by themselves when the text round it is written anew. */
export function useSteadyCaret(): object {
  return {};
}
