import { SAMPLE_LOGO } from '@/catalogue/sample-pictures';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { RealtorFactory } from '@/domain/domain-realtors/realtor-factory';
import { RealtorPresentation } from './realtor-presentation';

type Props = React.ComponentProps<typeof RealtorPresentation>;

export default {
  title: 'Molecules/RealtorPresentation',
  component: RealtorPresentation,
} satisfies StoryMeta<Props>;

const realtor = RealtorFactory.build({
  realtorBranch: { logo: { imageSources: [{ url: SAMPLE_LOGO, size: { width: 60, height: 40 } }] } },
});

export const Default: StoryVariant<Props> = { args: { realtor, scope: 'rent' } };

export const OnMarket: StoryVariant<Props> = { args: { realtor, scope: 'on_market' } };
