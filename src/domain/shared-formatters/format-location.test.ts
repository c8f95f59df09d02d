import { formatInLocation, formatLocationName } from './format-location';

const aarhus = { zipCode: 8000, name: 'Aarhus C' };

it.each([
  [{ roads: ['Skolevej'], cities: [aarhus] }, 'på Skolevej i Aarhus C'],
  [{ roads: ['Skolevej'], zipCodes: [aarhus] }, 'på Skolevej i 8000 Aarhus C'],
  [{ roads: ['Skolevej'] }, 'på Skolevej'],
  [{ provinces: ['Fyn'], cities: [aarhus] }, 'på Fyn'],
  [{ municipalities: [{ name: 'København' }] }, 'i Københavns Kommune'],
  [{ municipalities: [{ name: 'Odense' }] }, 'i Odense Kommune'],
  [{ cities: [aarhus], zipCodes: [aarhus] }, 'i Aarhus C'],
  [{ zipCodes: [{ zipCode: 1473, name: 'København K', group: '1050' }] }, 'i 1050-1473 København K'],
  [{ zipCodes: [{ name: 'København K' }] }, 'i København K'],
  [{ places: [{ name: 'Skovly' }] }, 'i Skovly'],
  [{ customAreas: [{ name: 'Amager Øst' }] }, 'på Amager Øst'],
  [{ cities: [], roads: [] }, 'i Danmark'],
  [undefined, 'i Danmark'],
])('says where the homes of %j are', (locations, text) => {
  expect(formatInLocation(locations)).toBe(text);
});

it('calls a municipality by its full name', () => {
  expect(formatLocationName('Kommune', 'Bornholm')).toBe('Bornholms Kommune');
  expect(formatLocationName('by', 'Vejle')).toBe('Vejle');
});
