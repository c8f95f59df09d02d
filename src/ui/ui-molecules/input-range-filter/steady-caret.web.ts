import { type ChangeEvent, type KeyboardEvent, useLayoutEffect, useRef } from 'react';
import { selectText } from '@/ui/ui-atoms/text-input/select-text';

/**
 * In browsers the caret would jump to the end at every key, since the digits are grouped anew. And the Enter key leaves
 * people in the field: what they type next takes the place of the number, as after a press on it.
 */
export function useSteadyCaret(): object {
  const changed = useRef<{ field: HTMLInputElement; fromEnd: number }>(undefined);
  useLayoutEffect(() => {
    if (!changed.current) return;
    const { field, fromEnd } = changed.current;
    changed.current = undefined;
    const place = field.value.length - fromEnd;
    field.setSelectionRange(place, place);
  });
  return {
    onChange: ({ target }: ChangeEvent<HTMLInputElement>) => {
      changed.current = { field: target, fromEnd: target.value.length - (target.selectionEnd ?? 0) };
    },
    onKeyPress: ({ key, currentTarget: field }: KeyboardEvent<HTMLInputElement>) => {
      // Once the number is written as it was taken over.
      if (key === 'Enter') selectText(field);
    },
  };
}
