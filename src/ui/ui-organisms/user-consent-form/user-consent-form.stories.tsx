import { pageColouredFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { type ConsentItem, UserConsentForm } from './user-consent-form';

type Props = React.ComponentProps<typeof UserConsentForm>;

export default {
  title: 'Organisms/UserConsentForm',
  component: UserConsentForm,
  decorators: [pageColouredFrame({ padding: 20 })],
} satisfies StoryMeta<Props>;

const consents: ConsentItem[] = [
  {
    label: 'Samtykke til at modtage nyt ',
    value: true,
    onChange: (isGiven) => console.log('favorites', isGiven),
  },
  {
    label: 'Samtykke til at modtage nyt om mine gemte søgninger',
    value: true,
    onChange: (isGiven) => console.log('searches', isGiven),
  },
];

export const SavedSearches: StoryVariant<Props> = { args: { title: 'Gemte søgninger', consents } };
export const UnderWay: StoryVariant<Props> = {
  args: { title: 'Gemte søgninger', consents: consents.map((consent) => ({ ...consent, isUnderWay: true })) },
};
export const Favorites: StoryVariant<Props> = { args: { title: 'Gemte boliger', consents } };
