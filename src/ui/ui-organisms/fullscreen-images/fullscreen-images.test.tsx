import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { installDevice } from '@/platform/device/device';
import { createMemoryDevice } from '@/platform/device/memory-device';
import { SheetHost } from '@/ui/hosts/sheet-host/sheet-host';
import { FullscreenImages } from './fullscreen-images';

const PICTURES = [1, 2, 3, 4, 5, 6].map((number) => `https://billeder.test/${number}.webp`);

it('stays at its picture when the phone is turned', () => {
  const turn = installTurnableDevice();
  render(
    <SheetHost>
      <FullscreenImages images={PICTURES} imagesHeight={400} startIndex={2} onClose={jest.fn()} />
    </SheetHost>,
  );
  expect(screen.getByText('3/6')).toBeOnTheScreen();
  fireEvent.scroll(screen.getByRole('img', { name: 'Billede 3 af 6' }), {
    nativeEvent: {
      contentOffset: { x: 3 * 390, y: 0 },
      contentSize: { width: PICTURES.length * 390, height: 400 },
      layoutMeasurement: { width: 390, height: 400 },
    },
  });
  expect(screen.getByText('4/6')).toBeOnTheScreen();

  act(turn);
  expect(screen.getByText('4/6')).toBeOnTheScreen();
  expect(screen.getByRole('img', { name: 'Billede 4 af 6' })).toBeOnTheScreen();
  expect(screen.queryByRole('img', { name: 'Billede 3 af 6' })).toBeNull();
});

function installTurnableDevice() {
  const listeners = new Set<() => void>();
  let size = { width: 390, height: 844 };
  installDevice(
    createMemoryDevice({
      getWindowSize: () => size,
      onWindowSizeChange: (listener) => {
        listeners.add(listener);
        return () => listeners.delete(listener);
      },
    }),
  );
  return () => {
    size = { width: 844, height: 390 };
    for (const listener of listeners) listener();
  };
}
