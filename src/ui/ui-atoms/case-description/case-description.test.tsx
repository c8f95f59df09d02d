import { fireEvent, render, screen } from '@testing-library/react-native';
import { CaseDescription } from './case-description';

it.each([
  [170, 'å'.repeat(170)],
  [171, `${'å'.repeat(170)}...`],
])('shows at most 170 characters of a description of %d', (length, shown) => {
  render(<CaseDescription body={'å'.repeat(length)} />);
  expect(screen.getByText(shown)).toBeOnTheScreen();
});

it('leads to the realtor even without a description', () => {
  const onReadMore = jest.fn();
  render(<CaseDescription onReadMore={onReadMore} />);
  fireEvent.press(screen.getByRole('link', { name: 'Læs mere hos ejendomsmægler' }));
  expect(onReadMore).toHaveBeenCalledTimes(1);
});
