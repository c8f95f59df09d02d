import { whyNothingIsSuggested } from './why-nothing-is-suggested';

const odense = { municipalities: [{ name: 'Odense' }] };
const chosen = (groupName: string, itemName: string) => [{ groupName, itemName }];

it.each([
  ['nothing was found', {}, chosen('kommune', 'Odense'), /^Tjek stavemåden/],
  ['only addresses were found', { addresses: [{ name: 'Odensevej 1' }] }, [], /^Tjek stavemåden/],
  ['what was found is chosen', odense, chosen('kommune', 'Odense'), /allerede valgt/],
  ['what was found does not go with the chosen', odense, chosen('by', 'Ribe'), /samme slags/],
])('tells that %s', (_, found, tags, reason) => {
  expect(whyNothingIsSuggested(found, 'on_market', tags)).toMatch(reason);
});
