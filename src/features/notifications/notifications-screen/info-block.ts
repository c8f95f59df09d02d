import type { KnownConsent } from '@/api-client/records/user';
import type { IconName } from '@/ui-assets/icon/icon';
import type { NotificationScope } from '../mobile-notifications/notifications-store';

/** What people can do about having no news. */
export type InfoAction = 'signIn' | 'giveConsent' | 'search';

type InfoBlock = { icon: IconName; title: string; description: string; action?: InfoAction };

type Circumstances = {
  isSignedIn: boolean;
  scope: NotificationScope;
  hasSavedHomes: boolean;
  hasSavedSearches: boolean;
  /** Absent until the profile has been read. Nobody is told that they have given none before that. */
  consent?: KnownConsent;
};

/** Why there is no news. */
export function infoBlock(circumstances: Circumstances): InfoBlock {
  const { isSignedIn, scope, hasSavedHomes, hasSavedSearches, consent = ALL_GIVEN } = circumstances;
  if (!isSignedIn) return { icon: 'NewsNoSearches', title: 'Hold dig opdateret!', ...SIGNED_OUT[scope] };

  const { icon, noConsent, nothingNew, nothingSaved } = SIGNED_IN[scope];
  const { hasSaved, hasConsent, hasAll } = {
    all: {
      hasSaved: hasSavedHomes || hasSavedSearches,
      hasConsent: consent.favorites || consent.searches,
      hasAll: hasSavedHomes && hasSavedSearches,
    },
    favorites: { hasSaved: hasSavedHomes, hasConsent: consent.favorites, hasAll: hasSavedHomes },
    savedSearches: { hasSaved: hasSavedSearches, hasConsent: consent.searches, hasAll: hasSavedSearches },
  }[scope];
  const title = 'Intet nyt!';
  if (hasSaved && !hasConsent) return { icon, title, description: noConsent, action: 'giveConsent' };
  if (hasAll) return { icon, title, description: nothingNew };
  return { icon, title, description: nothingSaved, action: 'search' };
}

const ALL_GIVEN: KnownConsent = { favorites: true, searches: true };

const ABOUT_SEARCHES = {
  description:
    'Opret en gratis profil og få besked, når der er nyt i dine gemte søgninger! Her får du et samlet overblik over alle opdateringer, såsom nye boliger, prisændringer og “Åbent hus”.',
  action: 'signIn',
} as const;

const SIGNED_OUT = {
  all: ABOUT_SEARCHES,
  savedSearches: ABOUT_SEARCHES,
  favorites: {
    description:
      'Opret en gratis profil og få besked, når der er nyt i dine gemte boliger! Her får du et samlet overblik over alle opdateringer, såsom prisændringer og “Åbent hus”, eller hvis en bolig bliver taget af markedet.',
    action: 'signIn',
  },
} satisfies Record<NotificationScope, Pick<InfoBlock, 'description' | 'action'>>;

type Reasons = { icon: IconName; noConsent: string; nothingNew: string; nothingSaved: string };

const SIGNED_IN: Record<NotificationScope, Reasons> = {
  all: {
    icon: 'NewsNoNews',
    noConsent: 'Du har ikke givet samtykke til at modtage notifikationer om opdateringer.',
    nothingNew: 'Der er ingen nye opdateringer om dine gemte søgninger og boliger.',
    nothingSaved: 'Der er ingen opdateringer. Gem en søgning eller bolig for at se opdateringer om nyt her.',
  },
  savedSearches: {
    icon: 'NewsNoSearches',
    noConsent:
      'Du har ikke givet samtykke til at modtage notifikationer om opdateringer til dine gemte søgninger.',
    nothingNew: 'Der er ingen nye opdateringer om dine gemte søgninger',
    nothingSaved: 'Der er ingen opdateringer. Gem en søgning for at se opdateringer om nyt her.',
  },
  favorites: {
    icon: 'NewsNoAddresses',
    noConsent:
      'Du har ikke givet samtykke til at modtage notifikationer om opdateringer til dine gemte boliger.',
    nothingNew: 'Der er ingen nye opdateringer om dine gemte boliger',
    nothingSaved: 'Der er ingen opdateringer. Gem en bolig for at se opdateringer om nyt her.',
  },
};
