import { whyNothingIsSuggested } from './why-nothing-is-suggested';

const odense = { municipalities: [{ name: 'Odense' }] };
const tarup = { name: 'Tarup', municipality: 'Odense' };
const tarupTag = { groupName: 'sted', itemName: 'Tarup, Odense kommune' };
const chosen = (groupName: string, itemName: string) => [{ groupName, itemName }];

it.each([
  ['nothing was found', {}, chosen('kommune', 'Odense'), /^Tjek stavemåden/],
  ['only addresses were found', { addresses: [{ name: 'Odensevej 1' }] }, [], /^Tjek stavemåden/],
  ['what was found is chosen', odense, chosen('kommune', 'Odense'), /allerede valgt/],
  ['what was found does not go with the chosen', odense, chosen('by', 'Ribe'), /samme slags/],
  [
    'the rest does not go with a chosen part of it',
    { ...odense, places: [tarup] },
    [tarupTag],
    /samme slags/,
  ],
])('tells that %s', (_, found, tags, reason) => {
  expect(whyNothingIsSuggested(found, 'on_market', tags, 'odense')).toMatch(reason);
});

it.each([
  ['Kærbakken 24, 4000 Roskilde', 'on_market', /“Til leje” eller “Solgte”/],
  ['Kærbakken 24', 'sold', /“Til salg” eller “Til leje”/],
  ['kærbaken, 4000 roskilde', 'on_market', /^Tjek stavemåden/],
] as const)('tells for "%s" among homes %s where it may be found', (query, scope, reason) => {
  expect(whyNothingIsSuggested({}, scope, [], query)).toMatch(reason);
});
