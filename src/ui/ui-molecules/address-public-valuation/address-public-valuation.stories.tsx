import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { AddressPublicValuation } from './address-public-valuation';

type Props = React.ComponentProps<typeof AddressPublicValuation>;

export default {
  title: 'Molecules/AddressPublicValuation',
  component: AddressPublicValuation,
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = { args: { valuation: 1_685_000 } };

export const Large: StoryVariant<Props> = { args: { valuation: 1_685_000, variant: 'hero' } };
