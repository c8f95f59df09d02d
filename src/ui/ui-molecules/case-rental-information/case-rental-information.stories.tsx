import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { CaseRentalInformation } from './case-rental-information';

type Props = React.ComponentProps<typeof CaseRentalInformation>;

export default {
  title: 'Molecules/CaseRentalInformation',
  component: CaseRentalInformation,
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  args: { deposit: 123_456, availableFrom: '2022-01-01', maxRentalMonth: 24 },
};
