import type { SearchFilters } from '@/domain/search/search-filters';
import { addToSearchLocationsFilters, type LocationAddition } from './add-to-search-locations-filters';
import { hasLocationFilter } from './has-location-filter';
import {
  type LocationRemoval,
  removeFromSearchLocationsFilters,
} from './remove-from-search-locations-filters';
import type { SearchTag } from './search-tag';
import { splitRoads } from './split-roads';
import { toSearchLocationsFiltersRecord } from './to-search-locations-filters-record';
import { toSearchLocationsFiltersSearchTag } from './to-search-locations-filters-search-tag';
import { toSearchTags } from './to-search-tags';

type Filters = Partial<SearchFilters>;

const aarhus = { zipCode: 8000, name: 'Aarhus C' };
const oesterbro = { zipCode: 2100, name: 'København Ø' };
const hellerup = { zipCode: 2900, name: 'Hellerup' };
const radius = { radius: 1000, centerPoint: { longitude: 12.5, latitude: 55.6 } };
const polygon = { type: 'FeatureCollection' as const, features: [] };

it.each<[Filters, string[]]>([
  [
    { scope: 'sold', municipalities: [{ name: 'Aarhus' }], radius, text: 'have', roads: ['Skolevej'] },
    ['kommune: Aarhus', 'radius: Radius søgning', 'vej: Skolevej'],
  ],
  [
    { zipCodes: [{ zipCode: 1473, name: 'København K', group: '1050' }, aarhus], polygon },
    ['postnummer: 1050-1473 København K', 'postnummer: 8000 Aarhus C', 'polygon: Tegnet område'],
  ],
  [
    { roads: ['Skolevej', 'Nygade'], zipCodes: [aarhus, { ...aarhus }] },
    ['vej: Skolevej', 'vej: Nygade', 'postnummer: 8000 Aarhus C'],
  ],
  [{ cities: [{ name: 'Ribe' }], travelTime: { minutes: 30 }, polygon }, ['rejsetid: Rejsetid']],
  [{ provinces: ['Fyn'], radius: null, polygon: undefined }, ['landsdel: Fyn']],
])('%j show as the tags %j', (filters, tags) => {
  expect(toSearchTags(filters).map(({ groupName, itemName }) => `${groupName}: ${itemName}`)).toEqual(tags);
});

it.each<[SearchTag, LocationAddition]>([
  [
    { groupName: 'Sted', itemName: 'Vesterbro, København kommune', slug: 'vesterbro' },
    {
      places: { groupName: 'Sted', itemName: 'Vesterbro', slug: 'vesterbro' },
      municipalities: { groupName: 'kommune', itemName: 'København', slug: 'koebenhavn' },
    },
  ],
  [{ groupName: 'Sted', itemName: 'Vesterbro' }, { places: { groupName: 'Sted', itemName: 'Vesterbro' } }],
  [
    { groupName: 'Område', itemName: 'Djursland', slug: 'djursland' },
    { customAreas: { groupName: 'Område', itemName: 'Djursland', slug: 'djursland' } },
  ],
  [{ groupName: 'Adresse', itemName: 'Skolevej 1, 8000 Aarhus C' }, {}],
])('the pick %j adds %j', (pick, addition) => {
  expect(toSearchLocationsFiltersSearchTag(pick)).toEqual(addition);
});

describe('adding a place', () => {
  const road = (itemName: string) => ({ roads: { groupName: 'Vej', itemName } });

  it.each<[string, LocationAddition, Filters, Filters]>([
    ['nothing for an address', {}, { cities: [{ name: 'Ribe' }] }, {}],
    [
      'a zip code as its parts',
      { zipCodes: { groupName: 'Postnummer', itemName: '8000 Aarhus C' } },
      {},
      { zipCodes: [aarhus] },
    ],
    [
      'the first code of a range',
      { zipCodes: { groupName: 'Postnummer', itemName: '1050-1473 København K' } },
      { zipCodes: [aarhus] },
      { zipCodes: [aarhus, { zipCode: 1050, name: 'København K' }] },
    ],
    [
      'a road with its zip code',
      road('Skolevej, 8000 Aarhus C'),
      {},
      { roads: ['Skolevej'], zipCodes: [aarhus] },
    ],
    [
      'a road with its own zip code, not with one chosen before',
      road('Skolevej, 8000 Aarhus C'),
      { roads: ['Nygade'], zipCodes: [hellerup, oesterbro] },
      { roads: ['Nygade', 'Skolevej'], zipCodes: [hellerup, aarhus, oesterbro] },
    ],
    [
      'a road beside its namesake in another town',
      road('Skolevej, 8000 Aarhus C'),
      { roads: ['Skolevej', 'Nygade'], zipCodes: [hellerup, oesterbro] },
      { roads: ['Skolevej', 'Nygade', 'Skolevej'], zipCodes: [hellerup, oesterbro, aarhus] },
    ],
    [
      'a road once',
      road('Skolevej, 8000 Aarhus C'),
      { roads: ['Skolevej'], zipCodes: [aarhus] },
      { roads: ['Skolevej'], zipCodes: [aarhus] },
    ],
    [
      'a road after two that a stored search left with one zip code',
      road('Skolevej, 8000 Aarhus C'),
      { roads: ['Nygade', 'Engvej'], zipCodes: [hellerup] },
      { roads: ['Nygade', 'Engvej', 'Skolevej'], zipCodes: [hellerup, hellerup, aarhus] },
    ],
  ])('adds %s', (_, addition, filters, changes) => {
    expect(addToSearchLocationsFilters(addition, filters)).toEqual(changes);
  });
});

describe('removing a tag', () => {
  it.each<[string, LocationRemoval, Filters, Filters]>([
    [
      'only the very name',
      { cities: 'Kongens Lyngby' },
      { cities: [{ name: 'Lyngby' }, { name: 'Kongens Lyngby' }] },
      { cities: [{ name: 'Lyngby' }] },
    ],
    [
      'several names',
      { provinces: ['Fyn', 'Als'] },
      { provinces: ['Fyn', 'Møn', 'Als'] },
      { provinces: ['Møn'] },
    ],
    [
      'a road, and leaves the others in their zip codes',
      { roads: 'Skolevej' },
      { roads: ['Skolevej', 'Nygade'], zipCodes: [aarhus, hellerup, oesterbro] },
      { roads: ['Nygade'], zipCodes: [hellerup, oesterbro, aarhus] },
    ],
    [
      'the only road alone',
      { roads: 'Skolevej' },
      { roads: ['Skolevej'], zipCodes: [aarhus] },
      { roads: [] },
    ],
    [
      'a zip code with its road',
      { zipCodes: '8000 Aarhus C' },
      { roads: ['Skolevej', 'Nygade'], zipCodes: [aarhus, hellerup] },
      { roads: ['Nygade'], zipCodes: [hellerup] },
    ],
    ['a zip code without roads', { zipCodes: '8000 Aarhus C' }, { zipCodes: [aarhus] }, { zipCodes: [] }],
  ])('removes %s', (_, removal, filters, changes) => {
    expect(removeFromSearchLocationsFilters(removal, filters)).toEqual(changes);
  });

  it.each([
    [
      { groupName: 'radius', itemName: 'Din lokation' },
      { polygon, travelTime: {} },
    ],
    [{ groupName: 'rejsetid', itemName: 'Rejsetid' }, { radius }],
  ])('clears the area of %j on the map', (tag, left) => {
    const filters: Filters = { radius, polygon, travelTime: {} };
    const changes = removeFromSearchLocationsFilters(toSearchLocationsFiltersRecord(tag), filters);
    expect({ ...filters, ...changes }).toEqual(left);
  });
});

it('takes road texts apart', () => {
  expect(splitRoads(['Skolevej, 8000 Aarhus C', 'Nygade, 2900 Hellerup'])).toEqual({
    roads: ['Skolevej', 'Nygade'],
    zipCodes: [aarhus, hellerup],
  });
});

it('tells whether a search names places', () => {
  expect(hasLocationFilter({ cities: [], polygon })).toBe(false);
  expect(hasLocationFilter({ roads: ['Skolevej'] }, ['places', 'roads'])).toBe(true);
  expect(hasLocationFilter({ cities: [{ name: 'Ribe' }] }, ['places', 'roads'])).toBe(false);
});
