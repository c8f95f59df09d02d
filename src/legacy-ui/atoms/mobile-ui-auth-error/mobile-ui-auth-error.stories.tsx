import { paddedFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { MobileUiAuthError, type MobileUiAuthErrorProps } from './mobile-ui-auth-error';

export default {
  title: 'Older/MobileUiAuthError',
  component: MobileUiAuthError,
  decorators: [paddedFrame(16)],
  argTypes: { onResendVerificationClick: { action: 'onResendVerificationClick' } },
} satisfies StoryMeta<MobileUiAuthErrorProps>;

export const Unconfirmed: StoryVariant<MobileUiAuthErrorProps> = {
  args: { errorCode: 'UserNotConfirmedException', email: 'anna@example.com' },
};
