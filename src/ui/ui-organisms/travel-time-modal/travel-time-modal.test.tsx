import { fireEvent, render, screen } from '@testing-library/react-native';
import { SheetHost } from '@/ui/hosts/sheet-host/sheet-host';
import { TravelTimeModal } from './travel-time-modal';

it('saves no address while another one is looked for in its place', () => {
  const onSave = jest.fn();
  render(
    <SheetHost>
      <TravelTimeModal
        isVisible
        currentAddressName="Havnegade 2"
        selectedAddressName="Skolevej 1"
        query="Skole"
        suggestionGroups={[{ name: 'Adresser', items: [{ value: 'Skolevej 1', slug: 'school' }] }]}
        onQueryChange={jest.fn()}
        onSearchAgain={jest.fn()}
        onSelectSuggestion={jest.fn()}
        onClose={jest.fn()}
        onSave={onSave}
      />
    </SheetHost>,
  );
  const save = () => screen.getByRole('button', { name: 'Gem rejsetid' });
  fireEvent.changeText(screen.getByPlaceholderText('Indtast navn'), 'Skole');
  fireEvent.press(screen.getByRole('button', { name: 'Vælg en anden adresse' }));
  expect(save()).toBeDisabled();

  fireEvent.press(screen.getByRole('button', { name: /^Skolevej 1/ }));
  fireEvent.press(save());
  expect(onSave).toHaveBeenCalledWith('Skole');
});
