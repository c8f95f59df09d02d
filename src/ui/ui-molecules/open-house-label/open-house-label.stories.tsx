import { centredBox } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { settings } from '@/settings';
import { OpenHouseLabel } from './open-house-label';

type Props = React.ComponentProps<typeof OpenHouseLabel>;

export default {
  title: 'Molecules/OpenHouseLabel',
  component: OpenHouseLabel,
  decorators: [centredBox],
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {};

export const Signup: StoryVariant<Props> = {
  args: { signupUrl: `${settings.webOrigin}/viderestillingaabenthus/foo` },
};
