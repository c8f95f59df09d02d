import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { CaseTrafficStatisticSection } from './case-traffic-statistic-section';

type Props = React.ComponentProps<typeof CaseTrafficStatisticSection>;

export default {
  title: 'Molecules/CaseTrafficStatisticSection',
  component: CaseTrafficStatisticSection,
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = { args: { totalClickCount: 812, totalFavourites: 12 } };

export const Loading: StoryVariant<Props> = { args: { loading: true } };
