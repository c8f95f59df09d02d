/*
 * Checks one press on a tab from end to end: the marked tab changes, the caller gets the key, and
 * an analytics event goes out. The analytics are replaced by an in-memory kind before the render.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { installAnalytics } from '@/platform/analytics/analytics';
import { createMemoryAnalytics } from '@/platform/analytics/memory-analytics';
import { TabsSwitcher } from './tabs-switcher';

it('tells its caller and analytics of every choice', async () => {
  const onChange = jest.fn();
  const onEvent = jest.fn();
  installAnalytics(createMemoryAnalytics({ onEvent }));
  const tabs = [
    { title: 'Til salg', key: 'on-market' },
    { title: 'Solgte', key: 'off-market' },
  ];
  render(<TabsSwitcher tabs={tabs} active="on-market" onChange={onChange} />);
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Til salg');

  fireEvent.press(screen.getByRole('tab', { name: 'Solgte' }));
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Solgte');
  expect(onChange).toHaveBeenCalledWith('off-market');
  const choice = { type: 'search type switch', variation: 'solgte' };
  // The event may come after the press has returned, hence the wait. The key 'off-market' is
  // logged as 'solgte'.
  await waitFor(() => expect(onEvent).toHaveBeenCalledWith('search_tool', expect.objectContaining(choice)));
});
