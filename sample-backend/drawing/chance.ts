/** Numbers that look random and are the same for the same seed. */
export type Chance = {
  /** From 0 up to, not including, 1. */
  next: () => number;
  between: (from: number, to: number) => number;
  pick: <Value>(values: readonly Value[]) => Value;
  happens: (probability: number) => boolean;
};

/**
 * The functions share one state, so an extra draw anywhere changes the numbers that come after it.
 */
export function createChance(seed: string): Chance {
  let state = hash(seed);
  const next = () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    // The unsigned shift lifts negative results above zero, and the division by two to the power
    // of 32 keeps them below 1.
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
  return {
    next,
    between: (from, to) => from + next() * (to - from),
    // The list must hold something: index 0 of an empty one is undefined, which the cast hides.
    pick: (values) => values[Math.floor(next() * values.length)] as (typeof values)[number],
    happens: (probability) => next() < probability,
  };
}

function hash(text: string) {
  let value = 2166136261;
  for (let index = 0; index < text.length; index++) {
    value = Math.imul(value ^ text.charCodeAt(index), 16777619);
  }
  return value;
}
