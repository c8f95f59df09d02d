import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';
import { useDimensions } from './use-dimensions';

it.each([
  ['what the app draws on', { width: 412, height: 915 }, '412 x 915'],
  ['what the system says, until something is drawn', { width: 0, height: 0 }, '390 x 844'],
])('gives the size of %s', (_, frame, size) => {
  render(
    <SafeAreaFrameContext value={{ x: 0, y: 0, ...frame }}>
      <Size />
    </SafeAreaFrameContext>,
  );
  expect(screen.getByText(size)).toBeOnTheScreen();
});

function Size() {
  const { width, height } = useDimensions();
  return <Text>{`${width} x ${height}`}</Text>;
}
