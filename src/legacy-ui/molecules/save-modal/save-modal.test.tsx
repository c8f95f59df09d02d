/*
 * Drives the dialog through its labels and texts, and checks what reaches the owner and in which
 * order. The analytics text is tested directly, without drawing anything.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { UserSearch } from '@/domain/search/user-search';
import { SheetHost } from '@/ui/hosts/sheet-host/sheet-host';
import { describeMessages } from './name-saved-search';
import { SaveModal, type SaveModalProps } from './save-modal';

const search: UserSearch = { searchID: '7', query: { priceMax: 2_000_000 }, metadata: { name: 'Danmark' } };

/**
 * Saves, closings and routes all land in one array, so a test can check their order as well as
 * their content. The array is returned at once and fills up as the handlers run. `props` come last
 * and override the defaults.
 */
function openModal(props: Partial<SaveModalProps> = {}) {
  const calls: unknown[] = [];
  render(
    <SheetHost>
      <SaveModal
        visible
        loggedIn
        search={search}
        navigation={{ navigate: (...route) => calls.push(route) }}
        onClose={() => calls.push('close')}
        onSaveSearch={(saved) => calls.push(saved)}
        {...props}
      />
    </SheetHost>,
  );
  return calls;
}

it('saves the search under its new name, with the chosen messages', () => {
  // An empty object is truthy and so counts as a drawn area: the field starts as "Tegnet område"
  // and not as the saved "Danmark".
  const calls = openModal({ polygonFilter: {} });
  const name = screen.getByLabelText('Navn på søgning');
  expect(name).toHaveProp('value', 'Tegnet område');
  fireEvent.press(screen.getByLabelText('Ryd feltet'));
  fireEvent.press(screen.getByText('Gem søgning'));
  // The cleared field has disabled the button, so the press neither saved nor closed.
  expect(calls).toEqual([]);
  fireEvent.changeText(name, 'Ved vandet');
  fireEvent(screen.getByLabelText('Push-meddelelser'), 'valueChange', true);
  fireEvent.press(screen.getByText('Gem søgning'));
  const metadata = { name: 'Ved vandet', subscribe: { email: false, pushNotification: true } };
  expect(calls).toEqual([{ ...search, metadata }, 'close']);
});

// The closing must come before the route. "Log ind" finds the button alone, since the heading is a
// longer text.
it.each([
  ['to the settings', { loggedIn: true }, /^Du modtager ikke/, ['More', { screen: 'MoreConsent' }]],
  ['to the login', { loggedIn: false }, 'Log ind', ['Login']],
])('leads %s', (_, props, link, route) => {
  const calls = openModal(props);
  fireEvent.press(screen.getByText(link));
  expect(calls).toEqual(['close', route]);
});

it.each([
  [false, false, 'notifications:off|email:off|push:off'],
  [false, true, 'notifications:on|email:off|push:on'],
])('tells analytics of e-mail %s and push %s', (email, pushNotification, text) => {
  expect(describeMessages({ email, pushNotification })).toBe(text);
});
