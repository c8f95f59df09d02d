/*
 * Checks that `useStored` has the stream's value in the first drawing, without a second one for
 * the same value, also after a change of stream. A stream without a value makes it throw.
 */
import { act, renderHook } from '@testing-library/react-native';
import { BehaviorSubject, Subject } from 'rxjs';
import { useStored } from './use-stored';

it('draws a value that is there already at once, and only once', () => {
  const price$ = new BehaviorSubject('1.000');
  const drawn: string[] = [];
  renderHook(() => drawn.push(useStored(price$)));
  expect(drawn).toEqual(['1.000']);
  act(() => price$.next('2.000'));
  expect(drawn).toEqual(['1.000', '2.000']);
});

it('shows no value of the stream before', () => {
  const homes = { first: new BehaviorSubject('Parkvej 1'), second: new BehaviorSubject('Havnegade 2') };
  const drawn: string[] = [];
  const { rerender } = renderHook(
    ({ home }: { home: keyof typeof homes }) => drawn.push(useStored(homes[home])),
    {
      initialProps: { home: 'first' },
    },
  );
  rerender({ home: 'second' });
  expect(new Set(drawn)).toEqual(new Set(['Parkvej 1', 'Havnegade 2']));
  // The new value must begin right after the last old one: with one drawing each, 1 is 0 + 1. An
  // old value drawn later would break this.
  expect(drawn.indexOf('Havnegade 2')).toBe(drawn.lastIndexOf('Parkvej 1') + 1);
});

it('refuses a stream that may have no value', () => {
  jest.spyOn(console, 'error').mockImplementation();
  // A plain `Subject` gives nothing on subscribing, so the error comes while drawing.
  expect(() => renderHook(() => useStored(new Subject()))).toThrow('has no value yet');
});
