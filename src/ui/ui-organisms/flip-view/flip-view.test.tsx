import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { FlipView } from './flip-view';

it('gets the back ready before it can be reached', () => {
  const faces = (visible: 'front' | 'back') => (
    <FlipView.Container visible={visible}>
      <FlipView.Front>
        <Text>Velkommen</Text>
      </FlipView.Front>
      <FlipView.Back>
        <Text>Boliger</Text>
      </FlipView.Back>
    </FlipView.Container>
  );
  const { rerender } = render(faces('front'));
  expect(screen.getByText('Velkommen')).toBeOnTheScreen();
  expect(screen.queryByText('Boliger')).toBeNull();
  expect(screen.getByText('Boliger', { includeHiddenElements: true })).toBeOnTheScreen();
  rerender(faces('back'));
  expect(screen.queryByText('Velkommen')).toBeNull();
  expect(screen.getByText('Boliger')).toBeOnTheScreen();
});
