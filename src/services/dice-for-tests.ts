let dice = 1;

/** Chance for walks through the app: the same seed takes the same way again. */
export function startDice(seed: number) {
  dice = seed;
}

export function upTo(limit: number) {
  dice = (dice * 48_271) % 2_147_483_647;
  return dice % limit;
}

export function pick<Value>(values: readonly Value[]) {
  return values[upTo(values.length)] as Value;
}
