import { sidePaddedFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { TravelTimes } from './travel-times';

type Props = React.ComponentProps<typeof TravelTimes>;

export default {
  title: 'Organisms/TravelTimes',
  component: TravelTimes,
  argTypes: {
    onAdd: { action: 'onAdd' },
    onDelete: { action: 'onDelete' },
    onSelectTravelType: { action: 'onSelectTravelType' },
    onCalculateTravelTime: { action: 'onCalculateTravelTime' },
  },
  decorators: [sidePaddedFrame],
} satisfies StoryMeta<Props>;

const location = { lat: 56.1, lon: 10.1 };
const home = { userPointOfInterestID: '1', name: 'Hjem|Åbrinken 12, 6999 Blåbæk', location };
const work = { userPointOfInterestID: '2', name: 'Arbejde|Torvegade 3, 6999 Blåbæk', location };
const timeResults = {
  1: { id: '1', travelTime: 1800, length: 10_000 },
  2: { id: '2', travelTime: 1200, length: 5000 },
};

export const Default: StoryVariant<Props> = { args: { pointsOfInterest: [] } };
export const Adding: StoryVariant<Props> = { args: { pointsOfInterest: [], adding: true } };
export const Single: StoryVariant<Props> = {
  args: { pointsOfInterest: [home], timeResults, travelType: 'car' },
};
export const SingleLimited: StoryVariant<Props> = {
  args: { pointsOfInterest: [home], timeResults: {}, travelType: 'car', hasReachedCalculationsLimit: true },
};
export const Multiple: StoryVariant<Props> = {
  args: { pointsOfInterest: [home, work], timeResults, travelType: 'car' },
};
export const MultipleLimited: StoryVariant<Props> = {
  args: {
    pointsOfInterest: [home, work],
    timeResults: {},
    travelType: 'car',
    hasReachedCalculationsLimit: true,
  },
};
