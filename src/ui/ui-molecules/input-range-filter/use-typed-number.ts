import { useEffect, useEffectEvent, useState } from 'react';
import { toPlace } from '../range-slider/slider-values';
import type { RangeFieldProps } from './range-field';
import { readFinished, readNumber, unfinishedEnd } from './read-number';

type Typed = {
  text: string;
  /** It counts only as long as this is the value. */
  over: number;
  /** The value that comes back when the field is left empty, whatever was taken over in a pause. */
  before: number;
};

/** Whoever stops typing looks at what the number makes of the results. */
const PAUSE_MS = 700;

/** What stands in the field in place of its value while somebody types. A pause takes it over, and so does `commit`. */
export function useTypedNumber({ value, range, format, onCommit }: RangeFieldProps) {
  const [latest, setTyped] = useState<Typed>();
  const typed = latest?.over === value ? latest : undefined;
  // The slider has moved this end since.
  if (latest && !typed) setTyped(undefined);

  const type = (next: string) => {
    const text = /\d/.test(next) ? format(readNumber(next)) + unfinishedEnd(next) : '';
    // The next digit may come before the field knows what a pause has changed.
    setTyped((held) => (held && typed ? { ...held, text } : { text, over: value, before: value }));
  };
  const commit = () => {
    setTyped(undefined);
    if (!typed) onCommit(value);
    else onCommit(typed.text === '' ? typed.before : toPlace(readFinished(typed.text, range), range));
  };
  const text = typed?.text;
  const commitForNow = useEffectEvent((typedText: string) => {
    const number = readNumber(typedText);
    // It may be the beginning of a number within the range, or of millions.
    if (number < range[0] || unfinishedEnd(typedText)) return;
    const taken = toPlace(number, range);
    setTyped((held) => held && { ...held, over: taken });
    onCommit(taken);
  });
  useEffect(() => {
    if (!text) return;
    const pause = setTimeout(() => commitForNow(text), PAUSE_MS);
    return () => clearTimeout(pause);
  }, [text]);

  return { text, type, commit };
}
