import { fireEvent, render, screen } from '@testing-library/react-native';
import { SheetHost } from '@/ui/hosts/sheet-host/sheet-host';
import { CaseSavedModal } from './case-saved-modal';

it('asks for consent and leads to the saved homes', () => {
  const calls: string[] = [];
  render(
    <SheetHost>
      <CaseSavedModal
        visible
        onClose={() => calls.push('close')}
        onToggleConsent={(value) => calls.push(`consent ${value}`)}
        navigateToFavorites={() => calls.push('favorites')}
      />
    </SheetHost>,
  );
  fireEvent(screen.getByRole('switch'), 'valueChange', true);
  fireEvent.press(screen.getByText('Gemte boliger'));
  expect(calls).toEqual(['consent true', 'favorites', 'close']);
});

it.each([true, false])('asks for the consent only as long as it is missing (given: %s)', (isGiven) => {
  render(
    <SheetHost>
      <CaseSavedModal
        visible
        userHasPushConsent={isGiven}
        onClose={() => {}}
        onToggleConsent={() => {}}
        navigateToFavorites={() => {}}
      />
    </SheetHost>,
  );
  expect(screen.queryAllByText(/^Du skal først give os samtykke/)).toHaveLength(isGiven ? 0 : 1);
  expect(screen.queryAllByText(/^Vi sender dig e-mails/)).toHaveLength(isGiven ? 1 : 0);
});
