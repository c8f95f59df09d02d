/*
 * Checks how `Page` keeps clear of the status bar and what it shows while loading. The status bar
 * and the device are installed by the tests, which can so set the height and the platform
 * themselves.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { installDevice } from '@/platform/device/device';
import { createMemoryDevice } from '@/platform/device/memory-device';
import { installStatusBar } from '@/platform/status-bar/status-bar';
import { Page } from './page';

// The margins and paddings of 24 expected below come from this height.
beforeEach(() => installStatusBar({ getHeight: () => 24, showOverApp: () => {} }));
// The installed device outlives a test, so a fresh one is put in its place, or a platform set here
// would leak into the next test.
afterEach(() => installDevice(createMemoryDevice()));

it.each([
  ['android', false, 24],
  ['ios', false, 0],
  ['ios', true, 24],
] as const)(
  'keeps the header on %s clear of the status bar (beside the content: %s)',
  (os, splitView, marginTop) => {
    installDevice(createMemoryDevice({ os }));
    render(<Page.Header splitView={splitView} />);
    expect(screen.root).toHaveStyle({ marginTop });
  },
);

// The caller's `padding: 16` must not decide the top: it becomes 0 below a header and 24 in a
// split view, where the header stands beside the content.
it('gives the content room at the top only where no header stands above it', () => {
  const { rerender } = render(<Page.Content testID="content" style={{ padding: 16 }} />);
  expect(screen.getByTestId('content')).toHaveStyle({ paddingTop: 0 });
  rerender(<Page.Content testID="content" style={{ padding: 16 }} splitView />);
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
