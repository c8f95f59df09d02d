import { render, screen } from '@testing-library/react-native';
import { TabBarButton } from './tab-bar-button';

it.each([
  [5, '5'],
  [99, '99'],
  [150, '99'],
])('shows %d news as %s', (badgeCount, text) => {
  render(<TabBarButton title="Nyt" icon="Notifications" badgeCount={badgeCount} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
});

it.each([undefined, 0])('shows no badge for %p news', (badgeCount) => {
  render(<TabBarButton title="Nyt" icon="Notifications" badgeCount={badgeCount} />);
  expect(screen.getByRole('tab')).toHaveTextContent(/^Nyt$/);
});
