import { useState } from 'react';

/** What a control holds until its caller takes it over. It starts again from the given value whenever that changes. */
export function useHeld<Value>(given: Value): [held: Value, hold: (value: Value) => void] {
  const [state, setState] = useState({ given, held: given });
  const isOutdated = state.given !== given;
  if (isOutdated) setState({ given, held: given });
  return [isOutdated ? given : state.held, (held) => setState({ given, held })];
}
