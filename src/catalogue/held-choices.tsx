import type { ReactElement } from 'react';
import { Held } from './held';

type HeldChoicesProps<Choice> = {
  /** How many there are. With all of them chosen, the next press begins anew. */
  count: number;
  children: (chosen: readonly Choice[], toggle: (choice: Choice) => void) => ReactElement;
};

/** Keeps what is chosen in a filter. */
export function HeldChoices<Choice>({ count, children }: HeldChoicesProps<Choice>) {
  return (
    <Held<readonly Choice[]> start={[]}>
      {(chosen, setChosen) =>
        children(chosen, (choice) => {
          const before = chosen.length === count ? [] : chosen;
          const others = before.filter((other) => other !== choice);
          setChosen(others.length < before.length ? others : [...before, choice]);
        })
      }
    </Held>
  );
}
