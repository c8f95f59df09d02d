import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { installDevice } from '@/platform/device/device';
import { createMemoryDevice } from '@/platform/device/memory-device';
import { SheetHost } from '../hosts/sheet-host/sheet-host';
import { ConfirmationModal } from './confirmation-modal/confirmation-modal';
import { CookieInformationModal } from './cookie-information-modal/cookie-information-modal';
import { DetailModal } from './detail-modal/detail-modal';
import { FilteringModal } from './filtering-modal/filtering-modal';
import { RemoveAllNotificationsModal } from './remove-all-notifications-modal/remove-all-notifications-modal';

const calls: string[] = [];
const call = (name: string) => () => void calls.push(name);
const BACKDROP = 'the backdrop';

beforeEach(() => calls.splice(0));
afterEach(() => installDevice(createMemoryDevice()));

function press(name: string) {
  const target =
    name === BACKDROP
      ? screen.getByTestId('backdrop', { includeHiddenElements: true })
      : screen.getByRole(name.startsWith('Gå') ? 'link' : 'button', { name });
  fireEvent.press(target);
}

const confirmation = (
  <ConfirmationModal
    isVisible
    title="Slet søgning"
    body="Er du sikker?"
    confirmText="Slet"
    onConfirm={call('confirm')}
    onCancel={call('cancel')}
    onClose={call('close')}
  />
);
const cookies = (
  <CookieInformationModal isVisible onAccept={call('accept')} onOpenCookieConsent={call('policy')} />
);
const details = <DetailModal isVisible details={[]} onClose={call('close')} />;
const filters = (
  <FilteringModal
    isVisible
    hits={10_000}
    loadingResults
    onClose={call('close')}
    onSearch={call('search')}
    onReset={call('reset')}
  >
    {null}
  </FilteringModal>
);
const removal = (
  <RemoveAllNotificationsModal isVisible onClose={call('close')} onRemoveAllNotifications={call('remove')} />
);

it.each<[string, ReactElement, string, string[]]>([
  ['confirmation', confirmation, 'Slet', ['confirm']],
  ['confirmation', confirmation, 'Annuller', ['cancel']],
  ['confirmation', confirmation, 'Luk', ['close']],
  ['confirmation', confirmation, BACKDROP, ['close']],
  ['cookie', cookies, 'Ok', ['accept']],
  ['cookie', cookies, 'Gå til Kalvoras persondata- og cookiepolitik', ['policy']],
  ['cookie', cookies, BACKDROP, []],
  ['detail', details, 'Ok', ['close']],
  ['detail', details, BACKDROP, ['close']],
  ['filter', filters, 'Vis 10.000 resultater', ['search']],
  ['filter', filters, 'Nulstil filtre', ['reset']],
  ['filter', filters, BACKDROP, []],
  ['removal', removal, 'Ja, fjern alle notifikationer', ['remove', 'close']],
  ['removal', removal, BACKDROP, []],
])('tells its caller about a press: %s sheet', (_, sheet, target, expected) => {
  render(<SheetHost>{sheet}</SheetHost>);
  press(target);
  expect(calls).toEqual(expected);
});

it('closes the filters on a tablet by a press beside them', () => {
  installDevice(createMemoryDevice({ isTablet: () => true }));
  render(<SheetHost>{filters}</SheetHost>);
  press(BACKDROP);
  expect(calls).toEqual(['close']);
});
