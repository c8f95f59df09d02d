import { frame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { UserNotifications } from './user-notifications';

type Props = React.ComponentProps<typeof UserNotifications>;

export default {
  title: 'Organisms/UserNotifications',
  component: UserNotifications,
  decorators: [
    frame({ flex: 1, justifyContent: 'center', paddingHorizontal: 16, backgroundColor: '#eccca2' }),
  ],
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  args: {
    label: 'I dag',
    onPressSearch: () => console.log('onPressSearch'),
    notificationItems: {
      date: '2021-09-01',
      savedSearches: [
        {
          savedSearchID: '1',
          newNotificationsAmount: 1,
          savedSearchName: 'Saved search name',
          newCases: 1,
          priceChanges: 2,
          casePreviews: 3,
          createdAt: '2021-09-01',
        },
      ],
    },
  },
};
