/*
 * Collects the callbacks of `CaseSavedModal` in one list, so that their order is checked along
 * with their arguments.
 */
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
  // The link must lead to the favourites before it closes the dialog, and the switch must hand on
  // its new value.
  expect(calls).toEqual(['consent true', 'favorites', 'close']);
});
