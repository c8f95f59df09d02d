import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { Text } from 'react-native';
import { appService } from '@/foundation/mobile-app-state/app-service';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import { installReachability } from '@/platform/reachability/reachability';
import { FailAlone } from '@/ui/ui-atoms/fail-alone/fail-alone';
import { late } from './late';

const Gallery = () => <Text>Billeder</Text>;

async function show(load: () => Promise<typeof Gallery>) {
  const Screen = late(load);
  render(
    <FailAlone instead={(tryAgain) => <Text onPress={tryAgain}>Prøv igen</Text>}>
      <Suspense>
        <Screen />
      </Suspense>
    </FailAlone>,
  );
  await act(() => jest.advanceTimersByTimeAsync(0));
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
});

it('comes once people are back from the page about the lost connection', async () => {
  installReachability({ fetch: async () => ({ isInternetReachable: false }) });
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'dispatch').mockImplementation(() => appService.setCurrentScreen('no-internet'));
  await show(jest.fn().mockRejectedValueOnce(new Error('Offline')).mockResolvedValue(Gallery));
  expect(screen.queryByText(/./)).toBeNull();
  await act(async () => appService.setCurrentScreen('presentation-gallery'));
  expect(screen.getByText('Billeder')).toBeOnTheScreen();
});

it('can be tried again after another failure', async () => {
  installReachability({ fetch: async () => ({ isInternetReachable: true }) });
  await show(jest.fn().mockRejectedValueOnce(new Error('Broken')).mockResolvedValue(Gallery));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  fireEvent.press(screen.getByText('Prøv igen'));
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(screen.getByText('Billeder')).toBeOnTheScreen();
});
