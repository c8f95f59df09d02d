import { fireEvent, render, screen } from '@testing-library/react-native';
import { SwipeableImages } from './swipeable-images';

const PICTURES = [1, 2, 3].map((number) => `https://billeder.test/${number}.webp`);

it('counts the pictures while a finger moves them', () => {
  const { rerender } = render(<SwipeableImages images={PICTURES} onPress={jest.fn()} />);
  expect(screen.getByText('1/3')).toBeOnTheScreen();
  swipeTo(2);
  expect(screen.getByText('3/3')).toBeOnTheScreen();

  // A page whose pictures fail shows a single placeholder.
  rerender(<SwipeableImages images={['https://billeder.test/placeholder.webp']} />);
  expect(screen.getByText('1/1')).toBeOnTheScreen();
  expect(screen.getByRole('img', { name: 'Billede 1 af 1' })).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
});

it('opens at the picture in sight, or at the floor plans behind the last one', () => {
  const onPress = jest.fn();
  render(<SwipeableImages images={PICTURES} detailIcons={['Floorplan']} onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Billede 1 af 3' }));
  swipeTo(1);
  fireEvent.press(screen.getByText('2/3'));
  fireEvent.press(screen.getByRole('button', { name: 'Se plantegninger' }));
  expect(onPress.mock.calls).toEqual([[0], [1], [3]]);
});

function swipeTo(index: number) {
  const windowWidth = 390;
  fireEvent.scroll(screen.getByRole('button', { name: 'Billede 1 af 3' }), {
    nativeEvent: {
      contentOffset: { x: index * windowWidth, y: 0 },
      contentSize: { width: PICTURES.length * windowWidth, height: 296 },
      layoutMeasurement: { width: windowWidth, height: 296 },
    },
  });
}
