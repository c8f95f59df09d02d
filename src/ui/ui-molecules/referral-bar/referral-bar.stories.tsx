import { SAMPLE_LOGO } from '@/catalogue/sample-pictures';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { ReferralBar } from './referral-bar';

type Props = React.ComponentProps<typeof ReferralBar>;

export default {
  title: 'Molecules/ReferralBar',
  component: ReferralBar,
  argTypes: { onSeeAtRealtor: { action: 'See at realtor' } },
} satisfies StoryMeta<Props>;

export const NyBolig: StoryVariant<Props> = { args: { logoUri: SAMPLE_LOGO, realtorName: 'Fyrtårn Bolig' } };

export const Home: StoryVariant<Props> = { args: { logoUri: SAMPLE_LOGO, realtorName: 'Havn & Have' } };

export const Extreme: StoryVariant<Props> = {
  args: { logoUri: SAMPLE_LOGO, realtorName: 'Landsbyejendomsmæglerne' },
};
