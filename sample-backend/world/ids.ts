import type { Chance } from './chance';

/** A UUID that is the same on every start. */
export function createID(chance: Chance) {
  const digits = hex(chance) + hex(chance) + hex(chance) + hex(chance);
  return `${digits.slice(0, 8)}-${digits.slice(8, 12)}-4${digits.slice(13, 16)}-a${digits.slice(17, 20)}-${digits.slice(20)}`;
}

function hex(chance: Chance) {
  return Math.floor(chance.next() * 4_294_967_296)
    .toString(16)
    .padStart(8, '0');
}
