import { centredFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { TimeOnMarketCard } from './time-on-market-card';

type Props = React.ComponentProps<typeof TimeOnMarketCard>;

export default {
  title: 'Molecules/TimeOnMarketCard',
  component: TimeOnMarketCard,
  decorators: [centredFrame],
  argTypes: { onSeeDetails: { action: 'onSeeDetails' } },
} satisfies StoryMeta<Props>;

export const Primary: StoryVariant<Props> = {
  args: { value: { atRealtor: { daysOnMarket: 150, realtorName: 'Havn & Have' }, total: 223 } },
};
