/*
 * Renders two homes without a `SheetHost` and checks what each kind of press hands to the caller.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { createCase } from '@/domain/domain-cases/create-case';
import { sampleCase } from '@/domain/samples/sample-case';
import { CasesCarousel } from './cases-carousel';

it('hands on the id of the pressed home, and the whole home whose heart was pressed', () => {
  const homes = ['a', 'b'].map((caseID) => createCase({ ...sampleCase, caseID }));
  const [onPressCard, onToggleFavorite] = [jest.fn(), jest.fn()];
  render(
    <CasesCarousel
      cases={homes}
      label="2 fremhævede boliger"
      isFavorite={({ caseID }) => caseID === 'a'}
      onPressCard={onPressCard}
      onToggleFavorite={onToggleFavorite}
    />,
  );
  // The fallback is there for the type alone: `getAllByRole` throws when it finds nothing.
  const [first = screen.root] = screen.getAllByRole('link');
  fireEvent.press(first);
  expect(onPressCard).toHaveBeenCalledWith('a');
  // Only home "a" is a favourite, so just one button has a name that begins with "Fjern".
  fireEvent.press(screen.getByRole('button', { name: /^Fjern/ }));
  expect(onToggleFavorite).toHaveBeenCalledWith(homes[0]);
  // One tab for each home.
  expect(screen.getAllByRole('tab')).toHaveLength(2);
});
