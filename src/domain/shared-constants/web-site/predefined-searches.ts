/** Searches by a theme rather than a place. The value is what the descriptions are searched for. */
type PredefinedSearch = { label: string; value: string };

export const defaultPredefinedSearch: PredefinedSearch = {
  label: 'Boliger med havudsigt',
  value: 'havudsigt',
};
export const predefinedSearchOptions: readonly PredefinedSearch[] = [
  defaultPredefinedSearch,
  { label: 'Dødsboer', value: 'dødsbo' },
  { label: 'Håndværkertilbud', value: 'håndværkertilbud' },
  { label: 'Penthouselejligheder', value: 'penthouse' },
  { label: 'Stråtækte huse', value: 'stråtækte' },
  { label: 'Husbåde', value: 'husbåd' },
  { label: 'Kolonihaver', value: 'kolonihave' },
  { label: 'Møller', value: 'møllen' },
  { label: 'New Yorker lejligheder', value: 'new yorker lejligheder' },
  { label: 'Bungalows', value: 'bungalow' },
  { label: 'Funkisvillaer', value: 'funkisvilla' },
  { label: 'Murermestervillaer', value: 'murermestervilla' },
  { label: 'Flexboliger', value: 'flexbolig' },
  { label: 'Boliger med fjordudsigt', value: 'fjordudsigt' },
  { label: 'Patriciervillaer', value: 'patriciervilla' },
  { label: "70'er villaer", value: "70'er villaer" },
  { label: 'Flerfamiliehuse', value: 'to familier' },
  { label: 'Seniorboliger', value: 'senior' },
  { label: 'Boliger med søudsigt', value: 'søudsigt' },
  { label: 'Liebhaverboliger', value: 'liebhaver' },
  { label: 'Bofællesskaber', value: 'bofællesskab' },
];
