import { toNumber } from '@/domain/shared-formatters/format-number';

const MILLION = 1_000_000;

/** The whole number that people mean by "1.500", "1,5 mio." or "4.500.000,00 kr.". */
export function readNumber(text: string): number {
  const [, whole = text, decimals = ''] = /^([^,]*),(\d*)[^,]*$/.exec(text) ?? [];
  const number = Number(`${toNumber(whole)}.${decimals}`);
  return Math.floor(/\d ?mi/i.test(text) ? Math.round(number * MILLION) : number);
}

/** Where prices go into the millions, nobody means kroner by "1,5". */
export function readFinished(text: string, [, max]: readonly [number, number]): number {
  const isInMillions = max >= MILLION && /^\d{1,2},\d/.test(text);
  return readNumber(isInMillions ? `${text} mio.` : text);
}

/** What must stay as it is typed, or the next key would make 15 of "1,5" and 2 of "2 mio.". */
export function unfinishedEnd(text: string): string {
  return /\d((,\d*)? ?m?)$/i.exec(text)?.[1] ?? '';
}
