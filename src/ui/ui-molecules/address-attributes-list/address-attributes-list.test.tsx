import { fireEvent, render, screen } from '@testing-library/react-native';
import { DOUBLE_TAP_MS } from '@/ui/ui-atoms/press-area/double-tap';
import { type AddressAttribute, attributeText } from './address-attribute';
import { AddressAttributesList } from './address-attributes-list';

it.each<[AddressAttribute, string]>([
  [{ name: 'lotArea', value: 1323 }, '1.323 m²'],
  [{ name: 'housingArea', value: 143, labelPrefix: 'Boligareal' }, 'Boligareal: 143 m²'],
  [{ name: 'yearBuilt', value: 1933 }, '1933'],
  [{ name: 'numberOfRooms', value: 4 }, '4 værelser'],
  [{ name: 'numberOfRooms', value: 4, compact: true }, '4 vær.'],
  [{ name: 'numberOfToilets', value: 1 }, '1 toilet'],
  [{ name: 'numberOfToilets', value: 2 }, '2 toiletter'],
  [{ name: 'hasBalcony', value: true }, 'Altan: Ja'],
  [{ name: 'hasBalcony', value: true, labelPrefix: 'Udvendigt' }, 'Udvendigt: Ja Altan'],
  [{ name: 'petsAllowed' }, 'Husdyr: Nej'],
])('writes %j as "%s"', (attribute, text) => {
  expect(attributeText(attribute)).toBe(text);
});

it('explains a fact on a press, until the next one', () => {
  jest.useFakeTimers();
  const explanation = { tooltipTitle: 'Boligareal', tooltipBody: 'Det areal, man kan bo i.' };
  render(
    <AddressAttributesList
      attributes={[
        { name: 'housingArea', value: 143, ...explanation },
        { name: 'lotArea', value: 900, tooltipTitle: 'Grund' },
      ]}
    />,
  );
  expect(screen.queryByRole('button', { name: '900 m²' })).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: '143 m²' }));
  expect(screen.getByText('Det areal, man kan bo i.')).toBeOnTheScreen();
  const close = () => fireEvent.press(screen.getByRole('button', { name: 'Luk' }));
  // The second tap of a double tap.
  close();
  expect(screen.getByText('Det areal, man kan bo i.')).toBeOnTheScreen();
  jest.advanceTimersByTime(DOUBLE_TAP_MS);
  close();
  expect(screen.queryByText('Det areal, man kan bo i.')).toBeNull();
  jest.useRealTimers();
});
