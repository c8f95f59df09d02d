import { addToSearchLocationsFilters } from '@/domain/shared-utils/add-to-search-locations-filters';
import { removeFromSearchLocationsFilters } from '@/domain/shared-utils/remove-from-search-locations-filters';
import { toSearchLocationsFiltersRecord } from '@/domain/shared-utils/to-search-locations-filters-record';
import { toSearchLocationsFiltersSearchTag } from '@/domain/shared-utils/to-search-locations-filters-search-tag';
import {
  mobileToSearchCasesAutocompleteGroups,
  mobileToSearchSoldAddressesAutocompleteGroups,
} from './autocomplete-groups';
import { mobileFormatSearchName } from './mobile-format-search-name';
import { mobileToSearchTags } from './mobile-to-search-tags';
import { toCoordinates } from './to-coordinates';
import { toPickedTags } from './to-picked-tags';
import { toSearchInputPlaceholder } from './to-search-input-placeholder';

it('tells places of one name apart, and leads from an address to its page', () => {
  const answer = {
    cities: [{ name: 'Nørre Vorupør', count: 4, slug: 'noerre-vorupoer' }],
    places: [{ name: 'Klitmøller', municipality: 'Thisted' }],
    additionalCityNames: [{ name: 'Klitmøller', municipality: 'Thisted' }],
    addresses: [{ name: 'Strandvej 1', caseID: 'case', addressID: 'address' }],
  };
  const place = { name: 'Sted', items: [{ value: 'Klitmøller, Thisted kommune' }] };
  const city = { name: 'By', items: [{ value: 'Nørre Vorupør', count: 4, slug: 'noerre-vorupoer' }] };

  for (const scope of ['on_market', 'rent'] as const) {
    expect(mobileToSearchCasesAutocompleteGroups(answer, scope)).toEqual([
      city,
      place,
      { name: 'Adresse', items: [{ value: 'Strandvej 1', resultUrl: 'case' }] },
    ]);
  }
  expect(mobileToSearchSoldAddressesAutocompleteGroups(answer)).toEqual([
    city,
    place,
    { name: 'Adresse', items: [{ value: 'Strandvej 1', resultUrl: 'address' }] },
  ]);
});

it.each([
  [
    { zipCodes: [{ zipCode: 8000, name: 'Aarhus C' }], municipalities: [{ name: 'Aarhus' }] },
    'Tilføj kommune',
  ],
  [{ municipalities: [], zipCodes: [{ zipCode: 8000, name: 'Aarhus C' }] }, 'Tilføj postnummer'],
  [{ roads: ['Strandvejen'], zipCodes: [{ zipCode: 2900, name: 'Hellerup' }] }, 'Søg'],
  [{ municipalities: [{ name: 'Odense' }], places: [{ name: 'Bellinge' }] }, 'Tilføj sted'],
])('invites to add to %j', (filters, text) => {
  expect(toSearchInputPlaceholder(filters)).toBe(text);
});

it.each([
  ['Vej', 'Skolevej, 8000 Aarhus C'],
  ['Sted', 'Vesterbro, København kommune'],
])('shows and removes what was picked as “%s” in one piece', (groupName, itemName) => {
  const nowhere = { municipalities: [], zipCodes: [], places: [], roads: [] };
  const addition = toSearchLocationsFiltersSearchTag({ groupName, itemName });
  const filters = { ...nowhere, ...addToSearchLocationsFilters(addition, nowhere) };

  const tags = toPickedTags(filters);
  expect(tags.map((tag) => tag.itemName)).toEqual([itemName]);

  const [removal = {}] = tags.map(toSearchLocationsFiltersRecord);
  expect({ ...filters, ...removeFromSearchLocationsFilters(removal, filters) }).toEqual(nowhere);
});

it('puts no neighbourhood into a municipality that may be another one’s', () => {
  const named = (...names: string[]) => names.map((name) => ({ name }));
  const shown = (filters: Parameters<typeof toPickedTags>[0]) =>
    toPickedTags(filters).map(({ itemName }) => itemName);
  expect(shown({ places: named('Bellinge', 'Tarup'), municipalities: named('Odense') })).toEqual([
    'Bellinge, Odense kommune',
    'Tarup, Odense kommune',
  ]);
  const stored = {
    places: named('Bellinge', 'Vesterbro', 'Tarup'),
    municipalities: named('Odense', 'København'),
  };
  expect(shown(stored).toSorted()).toEqual(['Bellinge', 'København', 'Odense', 'Tarup', 'Vesterbro']);
});

it.each(['Stige, Odense kommune', 'Thurø, Svendborg kommune'])(
  'adds %s to the places of a stored search',
  (itemName) => {
    const stored = {
      places: [{ name: 'Bellinge' }, { name: 'Højby' }],
      municipalities: [{ name: 'Odense' }],
    };
    const addition = toSearchLocationsFiltersSearchTag({ groupName: 'Sted', itemName });
    const tags = toPickedTags({ ...stored, ...addToSearchLocationsFilters(addition, stored) });
    expect(tags.map((tag) => tag.itemName)).toEqual([
      'Bellinge, Odense kommune',
      'Højby, Odense kommune',
      itemName,
    ]);
  },
);

it('names a search around the user after the user', () => {
  const centerPoint = { latitude: 55.6, longitude: 12.5 };
  const tags = mobileToSearchTags({ provinces: ['Fyn'], radius: { radius: 1000, centerPoint } });
  expect(tags.map(({ itemName }) => itemName)).toEqual(['Fyn', 'Din lokation']);
  const query = { radius: { radius: 1000, center: [12.5, 55.6] } };
  expect(mobileFormatSearchName({ query })).toBe('Din lokation, alle boligtyper');
});

it('gives the corners of a drawn area to the map', () => {
  const corner = (longitude: number, latitude: number) => ({
    type: 'Feature' as const,
    geometry: { type: 'Point' as const, coordinates: [longitude, latitude] as [number, number] },
    properties: null,
  });
  const polygon = { type: 'FeatureCollection' as const, features: [corner(12.5, 55.6), corner(12.6, 55.7)] };
  expect(toCoordinates(polygon)).toEqual([
    { latitude: 55.6, longitude: 12.5 },
    { latitude: 55.7, longitude: 12.6 },
  ]);
});
