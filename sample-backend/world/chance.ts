/** Numbers that look random and are the same for the same seed. */
export class Chance {
  /**
   * One signed 32-bit number is all that is remembered, so every draw depends on how many came
   * before it. An extra call shifts all later results of the same instance.
   */
  private state: number;

  constructor(seed: string) {
    this.state = hash(seed);
  }

  /** From 0 up to, not including, 1. */
  next(): number {
    this.state = (this.state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(this.state ^ (this.state >>> 15), 1 | this.state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    // The shift by zero makes the number unsigned, so the quotient cannot be negative or reach 1.
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  }

  between(from: number, to: number) {
    return from + this.next() * (to - from);
  }

  pick<Value>(values: readonly Value[]) {
    // An empty list gives undefined, and still uses up a number.
    return values[Math.floor(this.next() * values.length)] as (typeof values)[number];
  }

  happens(probability: number) {
    return this.next() < probability;
  }
}

function hash(text: string) {
  let value = 2166136261;
  for (let index = 0; index < text.length; index++) {
    value = Math.imul(value ^ text.charCodeAt(index), 16777619);
  }
  return value;
}
