import {
  formatAddress,
  formatAddressMultiLine,
  formatAddressNoCity,
  formatFloorAndDoor,
} from './format-address';
import { formatPhoneNumber } from './format-phone-number';

const flat = {
  roadName: 'Skolevej',
  houseNumber: '12',
  floor: '2',
  door: 'tv',
  zipCode: 8000,
  cityName: 'Aarhus C',
};
const house = { roadName: 'Skolevej', houseNumber: '12', zipCode: 8000, cityName: 'Aarhus C' };

it('writes an address in one line and in two', () => {
  expect(formatAddress(flat)).toBe('Skolevej 12, 2. tv., 8000 Aarhus C');
  expect(formatAddressNoCity(flat)).toBe('Skolevej 12, 2. tv.');
  expect(formatAddressMultiLine({ ...flat, placeName: 'Skovly' })).toEqual([
    'Skolevej 12, 2. tv.',
    'Skovly, 8000 Aarhus C',
  ]);
  expect(formatAddressMultiLine(house)).toEqual(['Skolevej 12', '8000 Aarhus C']);
  expect(formatAddressMultiLine(undefined)).toEqual([]);
});

it.each([
  ['0', 'th', ', st. th.'],
  ['-1', undefined, ', kl.'],
  ['', '3', ', 3.'],
  [undefined, undefined, ''],
])('names floor %s and door %s', (floor, door, text) => {
  expect(formatFloorAndDoor(floor, door)).toBe(text);
});

it.each([
  ['+45 12 34 56 78', '12 34 56 78'],
  ['+4512345678', '12 34 56 78'],
  ['+354 123 4567', '1 23 45 67'],
  [12345678, '12 34 56 78'],
  ['12', '12'],
])('writes the phone number %s in pairs', (phone, text) => {
  expect(formatPhoneNumber(phone)).toBe(text);
});
