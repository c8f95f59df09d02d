import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { NavigateArguments } from '@/foundation/routes';
import { authQuery } from '@/services/mobile-auth/auth-query';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { useStored } from '@/state/use-stored';
import type { IconName } from '@/ui-assets/icon/icon';

type InfoCard = {
  id: string;
  title: string;
  buttonLabel: string;
  icon: IconName;
  backgroundColor: string;
  onPress: () => void;
};

const COLORS = ['#FCE8D2', '#FAE0DD', '#EFF6FB'] as const;

/** What the app can do for somebody who is looking around. */
export function useInfoCardList(): { listCards: InfoCard[] } {
  const { navigate } = useNavigation();
  const user = useStored(authQuery.user$);
  const isSignedIn = !!user;
  // Drawn once: colours that change under the reader's eyes only disturb.
  const [colors] = useState(() => createCards(false, navigate).map(drawColor));
  return {
    listCards: createCards(isSignedIn, navigate).map((card, index) => ({
      ...card,
      backgroundColor: colors[index] ?? COLORS[0],
    })),
  };
}

type Navigate = (...route: NavigateArguments) => void;

function createCards(isSignedIn: boolean, navigate: Navigate): Omit<InfoCard, 'backgroundColor'>[] {
  return [
    isSignedIn
      ? {
          id: 'b',
          title: 'Dine drømmeboliger venter på dig!',
          buttonLabel: 'Se gemte boliger',
          icon: 'HomeDreamhouse',
          onPress: () => navigate('favorites', { tab: 'addresses' }),
        }
      : {
          id: 'a',
          title: 'Gem dine drømmeboliger på et øjeblik.',
          buttonLabel: 'Opret profil',
          icon: 'HomeDreamhouse',
          onPress: () => navigate('Login'),
        },
    {
      id: 'c',
      title: 'Søg på kort - tegn dit eget favoritområde.',
      buttonLabel: 'Åbn kort',
      icon: 'HomeMap',
      onPress: () => {
        mobileSearchService.updateFilters({ view: 'map' });
        navigate('SearchResults');
      },
    },
    {
      id: 'd',
      title: 'Kom foran i boligkøen.',
      buttonLabel: 'Se "Kommer snart" boliger',
      icon: 'HomeComingSoon',
      onPress: () => {
        mobileSearchService.resetFilters('preview');
        navigate('SearchResults');
      },
    },
    {
      id: 'e',
      title: 'Danmarks boligportal - først med de nyeste boliger.',
      buttonLabel: 'Se boliger',
      icon: 'HomeComingSoon',
      onPress: () => {
        mobileSearchService.updateFilters({ view: 'list' });
        navigate('SearchResults');
      },
    },
  ];
}

function drawColor(): string {
  return COLORS[Math.floor(Math.random() * COLORS.length)] ?? COLORS[0];
}
