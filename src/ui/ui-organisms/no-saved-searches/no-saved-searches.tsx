import { NoSaved, type NoSavedProps } from '../no-saved/no-saved';

const LOOK = {
  illustration: 'NoSavedSearches',
  width: 171,
  height: 97,
  title: 'Gemte søgninger',
  signedIn: [
    'Du har ingen gemte søgninger. Gem dine søgninger og få besked, når der er nyt, såsom nye boliger, prisændringer og “Åbent hus”.',
  ],
  signedOut:
    'Opret en gratis profil, gem dine søgninger og få besked, når der er nyt i dine udvalgte områder, fx nye boliger, prisændringer og “Åbent hus”.',
} as const;

export function NoSavedSearches(props: NoSavedProps) {
  return <NoSaved look={LOOK} {...props} />;
}

export default NoSavedSearches;
