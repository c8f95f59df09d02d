/*
 * Plays through swipes and turns of a tablet by rerendering `CardRow` with another window width
 * and faking its scroll events. jsdom-like layout is not needed, since offsets are computed from
 * the card step.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList, Text } from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';
import { SPACING } from '@/ui-assets/spacing';
import { CardRow } from './card-row';

const HOMES = Array.from({ length: 10 }, (_, index) => `Pilevej ${index}`);
/**
 * The distance from one card to the next: half the window, as `widthFactor` is 0.5, plus the gap.
 */
const stepIn = (windowWidth: number) => windowWidth / 2 + SPACING.md;

it('shows the same homes in their new size when the tablet is turned, also where the last ones fill the row', () => {
  const scrollToOffset = jest.spyOn(FlatList.prototype, 'scrollToOffset');
  const onSwipe = jest.fn();
  const rowIn = (width: number) => (
    <SafeAreaFrameContext value={{ x: 0, y: 0, width, height: 1000 }}>
      <CardRow
        homes={HOMES}
        keyOf={(home) => home}
        widthFactor={0.5}
        startIndex={9}
        onSwipe={onSwipe}
        renderCard={(home) => <Text>{home}</Text>}
      />
    </SafeAreaFrameContext>
  );
  const swipeTo = (card: number, width: number) =>
    fireEvent.scroll(screen.getByText('Pilevej 9'), {
      nativeEvent: {
        contentOffset: { x: card * stepIn(width), y: 0 },
        contentSize: { width: HOMES.length * stepIn(width), height: 300 },
        layoutMeasurement: { width: 2 * stepIn(width), height: 300 },
      },
    });

  const { rerender } = render(rowIn(1000));
  // Two cards fit, so at offset 8 of 10 the row is at its end. Card 9 cannot come first, yet it
  // stays the remembered place, and no swipe is told.
  swipeTo(8, 1000);
  rerender(rowIn(1400));
  expect(scrollToOffset).toHaveBeenLastCalledWith({ offset: 9 * stepIn(1400), animated: false });
  expect(onSwipe).not.toHaveBeenCalled();

  // 5 + 2 is short of 10, so this counts as a real swipe and moves the place to 5.
  swipeTo(5, 1400);
  expect(onSwipe).toHaveBeenLastCalledWith(5);
  rerender(rowIn(1000));
  expect(scrollToOffset).toHaveBeenLastCalledWith({ offset: 5 * stepIn(1000), animated: false });
});
