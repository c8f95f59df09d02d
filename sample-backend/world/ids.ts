import type { Chance } from './chance';

/** A UUID that is the same on every start. */
export function createID(chance: Chance) {
  const digits = hex(chance) + hex(chance) + hex(chance) + hex(chance);
  return `${digits.slice(0, 8)}-${digits.slice(8, 12)}-4${digits.slice(13, 16)}-a${digits.slice(17, 20)}-${digits.slice(20)}`;
}

/** Every number of four digits, as a hundred thousand ids are written at the start. */
const FOUR_DIGITS = Array.from({ length: 65_536 }, (_, value) => value.toString(16).padStart(4, '0'));

function hex(chance: Chance) {
  const value = Math.floor(chance.next() * 4_294_967_296);
  return `${FOUR_DIGITS[value >>> 16]}${FOUR_DIGITS[value & 0xffff]}`;
}
