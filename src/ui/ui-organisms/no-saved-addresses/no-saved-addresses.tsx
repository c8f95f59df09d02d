import { NoSaved, type NoSavedProps } from '../no-saved/no-saved';

const LOOK = {
  illustration: 'NoSavedAddresses',
  width: 129,
  height: 83,
  title: 'Gemte boliger',
  signedIn: [
    'Du har ingen gemte boliger.',
    'Gem dine boliger og få besked, når der er nyt, fx prisændring, “Åbent hus”, eller hvis din drømmebolig kommer til salg.',
  ],
  signedOut:
    'Opret en gratis profil, gem dine boliger og få besked, når der er nyt, såsom prisændringer, “Åbent hus”, eller hvis din drømmebolig kommer til salg.',
  spaceBelow: 64,
} as const;

export function NoSavedAddresses(props: NoSavedProps) {
  return <NoSaved look={LOOK} {...props} />;
}

export default NoSavedAddresses;
