import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { installBackButton } from '@/platform/back-button/back-button';
import { installReachability } from '@/platform/reachability/reachability';
import { NoInternet } from './no-internet';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

it('is left by trying again, also without a connection, and not by the back button', async () => {
  let pressBack: (() => boolean) | undefined;
  installBackButton({
    onPress: (listener) => {
      pressBack = listener;
      return () => {
        pressBack = undefined;
      };
    },
  });
  installReachability({ fetch: async () => ({ isInternetReachable: false }) });
  jest.spyOn(console, 'log').mockImplementation();
  const { goBack, props } = openPage();
  const { unmount } = render(<NoInternet {...props} />);
  expect(pressBack?.()).toBe(true);
  expect(goBack).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Prøv igen' }));
  await waitFor(() => expect(goBack).toHaveBeenCalledTimes(1));
  unmount();
  expect(pressBack).toBeUndefined();
});

it('closes once the device is connected again, and nothing else with it', async () => {
  let connect: (() => void) | undefined;
  installReachability({
    fetch: async () => ({ isInternetReachable: true }),
    onReturn: (listener) => {
      connect = listener;
      return () => {
        connect = undefined;
      };
    },
  });
  jest.spyOn(console, 'log').mockImplementation();
  const { goBack, props } = openPage();
  const { unmount } = render(<NoInternet {...props} />);
  fireEvent.press(screen.getByRole('button', { name: 'Prøv igen' }));
  connect?.();
  await waitFor(() => expect(goBack).toHaveBeenCalled());
  await new Promise(setImmediate);
  expect(goBack).toHaveBeenCalledTimes(1);
  unmount();
  expect(connect).toBeUndefined();
});

it('closes once the portal can be reached, also where the device never noticed that it was lost', async () => {
  jest.useFakeTimers();
  installReachability({ onReturn: () => () => {} });
  const ask = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Network request failed'));
  const { goBack, props } = openPage();
  const { unmount } = render(<NoInternet {...props} />);
  await act(() => jest.advanceTimersByTimeAsync(6000));
  // On a weak connection nothing fails, it only never ends. Android lets five such requests keep all others waiting.
  ask.mockReturnValue(new Promise(() => {}));
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  const open = ask.mock.calls.filter(([, options]) => !options?.signal?.aborted);
  expect(open.length).toBeLessThan(5);
  expect(goBack).not.toHaveBeenCalled();
  ask.mockResolvedValue(new Response(null, { status: 404 }));
  await act(() => jest.advanceTimersByTimeAsync(6000));
  expect(goBack).toHaveBeenCalledTimes(1);
  unmount();
  jest.useRealTimers();
});

function openPage() {
  let isFocused = true;
  const goBack = jest.fn(() => {
    isFocused = false;
  });
  const navigation = { goBack, isFocused: () => isFocused };
  return { goBack, props: { navigation } as unknown as ComponentProps<typeof NoInternet> };
}
