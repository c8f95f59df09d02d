import { act, renderHook } from '@testing-library/react-native';
import { installReachability } from '@/platform/reachability/reachability';
import { usePlaceholders } from './use-placeholders';

it('tries the pictures again that a lost connection has taken along, once it is back', () => {
  let comeBack = () => {};
  const onReturn = (listener: () => void) => {
    comeBack = listener;
    return () => {};
  };
  installReachability({ onReturn });
  const urls = ['kitchen.jpg', 'garden.jpg'];
  const { result } = renderHook(() => usePlaceholders(urls));
  act(() => result.current.reportFailure('garden.jpg'));
  expect(result.current.shownUrls).toEqual(['kitchen.jpg', expect.stringContaining('placeholder')]);
  act(() => comeBack());
  expect(result.current.shownUrls).toEqual(urls);
});

it('tries them again also where the device never noticed, unless only they are missing', () => {
  jest.useFakeTimers();
  const urls = ['kitchen.jpg'];
  const { result } = renderHook(() => usePlaceholders(urls));
  const fail = () => act(() => result.current.reportFailure(result.current.shownUrls[0] ?? ''));
  const wait = () => act(() => jest.advanceTimersByTime(60_000));
  fail();
  wait();
  expect(result.current.shownUrls).not.toEqual(urls);
  fail();
  wait();
  expect(result.current.shownUrls).toEqual(urls);
});
