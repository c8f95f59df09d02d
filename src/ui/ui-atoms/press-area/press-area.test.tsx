import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { installLinks, links } from '@/platform/links/links';
import { DOUBLE_TAP_MS } from './double-tap';
import { PressArea } from './press-area';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const press = () => fireEvent.press(screen.getByRole('button'));

const askToRemove = jest.fn();

function Heart() {
  const [isSaved, setIsSaved] = useState(false);
  return (
    <PressArea
      aria-label={isSaved ? 'Fjern' : 'Gem'}
      onPress={isSaved ? askToRemove : () => setIsSaved(true)}
    />
  );
}

it('does not let a double tap do what the button means after the first tap', () => {
  render(<Heart />);
  press();
  press();
  expect(askToRemove).not.toHaveBeenCalled();
  jest.advanceTimersByTime(DOUBLE_TAP_MS);
  press();
  expect(askToRemove).toHaveBeenCalledTimes(1);
});

it('counts fast presses that mean the same', () => {
  const goOn = jest.fn();
  render(<PressArea aria-label="Næste" onPress={goOn} />);
  press();
  press();
  expect(goOn).toHaveBeenCalledTimes(2);
});

it('leads out of the app once for a double tap', () => {
  const openURL = jest.fn(async () => {});
  installLinks({ ...links, openURL });
  render(<PressArea aria-label="Se hos mægler" onPress={() => links.openURL('https://hus.test')} />);
  press();
  press();
  expect(openURL).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(DOUBLE_TAP_MS);
  press();
  expect(openURL).toHaveBeenCalledTimes(2);
});

it('leads out of the app once for a double tap whose second half is handled late', () => {
  const openURL = jest.fn(async () => {});
  installLinks({ ...links, openURL });
  render(<PressArea aria-label="Se hos mægler" onPress={() => links.openURL('https://hus.test')} />);
  for (const timeStamp of [5000, 5200, 5000 + DOUBLE_TAP_MS]) {
    fireEvent.press(screen.getByRole('button'), { timeStamp });
    jest.advanceTimersByTime(2 * DOUBLE_TAP_MS);
  }
  expect(openURL).toHaveBeenCalledTimes(2);
});
