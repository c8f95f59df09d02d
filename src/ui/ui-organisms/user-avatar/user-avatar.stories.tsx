import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { UserAvatar } from './user-avatar';

type Props = React.ComponentProps<typeof UserAvatar>;

export default { title: 'Organisms/UserAvatar', component: UserAvatar } satisfies StoryMeta<Props>;

const user: Partial<Props> = {
  initials: 'ML',
  name: 'Mette Lindgren',
  loginProvider: 'email',
  email: 'mette@mail.example',
  underlyingColor: 'white',
};

export const Default: StoryVariant<Props> = { args: user };
export const Google: StoryVariant<Props> = { args: { ...user, loginProvider: 'google' } };
export const Facebook: StoryVariant<Props> = { args: { ...user, loginProvider: 'facebook' } };
export const Apple: StoryVariant<Props> = { args: { ...user, loginProvider: 'apple' } };
