/*
 * Shows the empty state with and without the offer to log in; presses on the login button are
 * reported as the `logInPress` action.
 */
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { NoSearches, type NoSearchesProps } from './no-searches';

export default {
  title: 'Older/NoSearches',
  component: NoSearches,
  argTypes: { logInPress: { action: 'logInPress' } },
} satisfies StoryMeta<NoSearchesProps>;

export const SignedOut: StoryVariant<NoSearchesProps> = { args: { loggedIn: false } };
export const SignedIn: StoryVariant<NoSearchesProps> = { args: { loggedIn: true } };
