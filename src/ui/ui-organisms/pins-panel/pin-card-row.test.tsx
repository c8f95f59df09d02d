import { render, screen } from '@testing-library/react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';
import { Text } from '@/ui/ui-atoms/text/text';
import { PinCardRow } from './pin-card-row';

it.each([
  [390, 844, 146],
  [320, 480, 86],
])('leaves the pin in sight above the homes in a window of %d x %d', (width, height, imageHeight) => {
  render(
    <SafeAreaFrameContext value={{ x: 0, y: 0, width, height }}>
      <PinCardRow
        homes={['home']}
        keyOf={String}
        renderCard={(_, size) => <Text>{Math.round(size.imageHeight)}</Text>}
      />
    </SafeAreaFrameContext>,
  );
  expect(screen.getByText(String(imageHeight))).toBeOnTheScreen();
});
