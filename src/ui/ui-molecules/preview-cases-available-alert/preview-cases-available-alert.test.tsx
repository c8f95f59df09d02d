import { render, screen } from '@testing-library/react-native';
import { PreviewCasesAvailableAlert } from './preview-cases-available-alert';

it.each([
  [99, '99'],
  [100, '99+'],
])('shows %d homes as %s', (count, text) => {
  render(<PreviewCasesAvailableAlert count={count} isLoading={false} onPress={jest.fn()} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
});
