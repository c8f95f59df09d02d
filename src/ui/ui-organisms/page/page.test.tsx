import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Page } from './page';

const underStatusBar = (page: ReactElement) => (
  <SafeAreaInsetsContext value={{ top: 24, right: 0, bottom: 0, left: 0 }}>{page}</SafeAreaInsetsContext>
);

it('keeps the header clear of the status bar', () => {
  render(underStatusBar(<Page.Header />));
  expect(screen.root).toHaveStyle({ paddingTop: 24 });
});

it('gives the content room at the top only where no header stands above it', () => {
  const { rerender } = render(underStatusBar(<Page.Content testID="content" style={{ padding: 16 }} />));
  expect(screen.getByTestId('content')).toHaveStyle({ paddingTop: 0 });
  rerender(underStatusBar(<Page.Content testID="content" style={{ padding: 16 }} splitView />));
  expect(screen.getByTestId('content')).toHaveStyle({ paddingTop: 24 });
});

it('keeps the page under its loader, but not the content', () => {
  render(
    <Page.Container loading>
      <Text>Boliger</Text>
      <Page.Content loading>
        <Text>Priser</Text>
      </Page.Content>
    </Page.Container>,
  );
  expect(screen.getByText('Boliger')).toBeOnTheScreen();
  expect(screen.queryByText('Priser')).toBeNull();
});
