import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text, TextInput, View } from 'react-native';
import { installBackButton } from '@/platform/back-button/back-button';
import { IsOnScreen } from '../is-on-screen';
import { SafeArea } from '../safe-area';
import { Dialog } from '../sheet/dialog';
import { Sheet } from '../sheet/sheet';
import { SheetHost } from './sheet-host';

const backListeners: (() => boolean)[] = [];
const pressBack = () => act(() => void backListeners.findLast((listener) => listener()));

beforeEach(() => {
  jest.useFakeTimers();
  installBackButton({
    onPress: (listener) => {
      backListeners.push(listener);
      return () => backListeners.splice(backListeners.indexOf(listener), 1);
    },
  });
});
afterEach(() => jest.useRealTimers());

function Screen() {
  const [open, setOpen] = useState(['Filtre']);
  return (
    <>
      <Text>Boliger</Text>
      <Sheet title="Filtre" isVisible={open.includes('Filtre')} onClose={() => setOpen([])}>
        <Text onPress={() => setOpen(['Filtre', 'Advarsel'])}>Nulstil</Text>
      </Sheet>
      <Dialog label="Advarsel" isVisible={open.includes('Advarsel')} onClose={() => setOpen(['Filtre'])}>
        <Text>Er du sikker?</Text>
      </Dialog>
    </>
  );
}

it('lets people reach only what lies on top, and takes them back one step at a time', () => {
  render(
    <SheetHost>
      <Screen />
    </SheetHost>,
  );
  expect(screen.queryByText('Boliger')).toBeNull();
  fireEvent.press(screen.getByText('Nulstil'));
  expect(screen.getByText('Er du sikker?')).toBeOnTheScreen();
  expect(screen.queryByText('Nulstil')).toBeNull();

  pressBack();
  expect(screen.queryByText('Er du sikker?')).toBeNull();
  expect(screen.getByText('Nulstil')).toBeOnTheScreen();
  pressBack();
  expect(screen.getByText('Boliger')).toBeOnTheScreen();
  act(() => jest.runOnlyPendingTimers());
  expect(screen.queryByText('Nulstil', { includeHiddenElements: true })).toBeNull();
  expect(backListeners).toHaveLength(0);
});

function Filters({ onClose }: { onClose: () => void }) {
  const [hits, setHits] = useState(0);
  return (
    <Sheet title="Filtre" isVisible onClose={() => onClose()}>
      <Text onPress={() => setHits(hits + 1)}>{`${hits} boliger`}</Text>
    </Sheet>
  );
}

it('takes back what lies on top, though what lies below is drawn anew meanwhile', () => {
  const onClose = jest.fn();
  render(
    <SheetHost>
      <Filters onClose={() => onClose('Filtre')} />
      <Dialog label="Boligen er gemt" isVisible onClose={() => onClose('Boligen er gemt')}>
        <Text>Du finder den under Gemt</Text>
      </Dialog>
    </SheetHost>,
  );
  fireEvent.press(screen.getByText('0 boliger', { includeHiddenElements: true }));
  expect(screen.getByText('1 boliger', { includeHiddenElements: true })).toBeTruthy();

  pressBack();
  expect(onClose.mock.calls).toEqual([['Boligen er gemt']]);
});

it('takes a sheet away with the screen that showed it', () => {
  const { rerender } = render(
    <SheetHost>
      <Screen />
    </SheetHost>,
  );
  rerender(
    <SheetHost>
      <Text>Kort</Text>
    </SheetHost>,
  );
  expect(screen.getByText('Kort')).toBeOnTheScreen();
  expect(screen.queryByText('Nulstil')).toBeNull();
});

it('keeps what was typed into a sheet while another screen covers its own, unless it is closed there', () => {
  const show = (isOnScreen: boolean, isVisible = true) => (
    <SheetHost>
      <Text>Kort</Text>
      <IsOnScreen value={isOnScreen}>
        <Sheet title="Navn" isVisible={isVisible}>
          <TextInput aria-label="Søgningens navn" />
        </Sheet>
      </IsOnScreen>
    </SheetHost>
  );
  const { rerender } = render(show(true));
  const field = screen.getByLabelText('Søgningens navn');
  rerender(show(false));
  act(() => jest.runOnlyPendingTimers());
  expect(screen.getByText('Kort')).toBeOnTheScreen();
  expect(screen.queryByLabelText('Søgningens navn')).toBeNull();
  rerender(show(true));
  expect(screen.getByLabelText('Søgningens navn')).toBe(field);

  rerender(show(false));
  act(() => jest.runOnlyPendingTimers());
  rerender(show(false, false));
  act(() => jest.runOnlyPendingTimers());
  expect(screen.queryByLabelText('Søgningens navn', { includeHiddenElements: true })).toBeNull();
});

it('lays nothing over the app that would take all touches on Android, where a sheet may wait out of sight', () => {
  const { UNSAFE_root } = render(
    <SafeArea>
      <SheetHost>
        <Screen />
      </SheetHost>
    </SafeArea>,
  );
  // It knows no "pointerEvents" there.
  expect(UNSAFE_root.findAll(({ type }) => String(type) === 'RNCSafeAreaProvider')).toHaveLength(1);
});

it('opens the sheets of a host that takes the place of another', () => {
  const hostOf = (story: string) => (
    <View>
      <SheetHost key={story}>
        <Screen />
      </SheetHost>
    </View>
  );
  const { rerender } = render(hostOf('first'));
  rerender(hostOf('second'));
  expect(screen.getByText('Nulstil')).toBeOnTheScreen();
});

it('keeps a sheet that has no way out when back is pressed', () => {
  render(
    <SheetHost>
      <Sheet title="Cookies" isVisible>
        <Text>Svar</Text>
      </Sheet>
    </SheetHost>,
  );
  pressBack();
  expect(screen.getByText('Svar')).toBeOnTheScreen();
});
