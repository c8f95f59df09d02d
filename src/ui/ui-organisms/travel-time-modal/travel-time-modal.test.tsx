import { fireEvent, render, screen } from '@testing-library/react-native';
import { IsOnScreen } from '@/ui/hosts/is-on-screen';
import { SheetHost } from '@/ui/hosts/sheet-host/sheet-host';
import { TravelTimeModal } from './travel-time-modal';

const onSave = jest.fn();

it('saves no address while another one is looked for in its place', () => {
  render(<Modal />);
  const save = () => screen.getByRole('button', { name: 'Gem rejsetid' });
  fireEvent.changeText(screen.getByPlaceholderText('Indtast navn'), 'Skole');
  fireEvent.press(screen.getByRole('button', { name: 'Vælg en anden adresse' }));
  expect(save()).toBeDisabled();

  fireEvent.press(screen.getByRole('button', { name: /^Skolevej 1/ }));
  fireEvent.press(save());
  expect(onSave).toHaveBeenCalledWith('Skole');
});

it('keeps what was typed while the page about a lost connection lies over it', () => {
  const { rerender } = render(<Modal />);
  fireEvent.press(screen.getByRole('button', { name: 'Vælg en anden adresse' }));
  fireEvent.changeText(screen.getByPlaceholderText('Søg adresse'), 'Havnegade');
  fireEvent.changeText(screen.getByPlaceholderText('Indtast navn'), 'Arbejde');
  rerender(<Modal isOnScreen={false} />);
  rerender(<Modal />);
  expect(screen.getByPlaceholderText('Søg adresse')).toHaveDisplayValue('Havnegade');
  expect(screen.getByPlaceholderText('Indtast navn')).toHaveDisplayValue('Arbejde');
});

function Modal({ isOnScreen = true }) {
  return (
    <SheetHost>
      <IsOnScreen value={isOnScreen}>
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
          onBackdropPress={jest.fn()}
          onSave={onSave}
        />
      </IsOnScreen>
    </SheetHost>
  );
}
