import { View } from 'react-native';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { Button } from '@/ui/ui-atoms/button/button';
import { NotificationsEmptySection } from './notifications-empty-section';

type Props = React.ComponentProps<typeof NotificationsEmptySection>;

export default {
  title: 'Molecules/NotificationsEmptySection',
  component: NotificationsEmptySection,
} satisfies StoryMeta<Props>;

const children = (
  <View style={{ marginTop: 24 }}>
    <Button variant="secondary" onPress={() => console.log('Button pressed')}>
      Lav en søgning her
    </Button>
  </View>
);

export const Default: StoryVariant<Props> = {
  args: {
    icon: 'NewsNoNews',
    title: 'Intet nyt!',
    description: 'Der er intet nyt om dine boliger eller søgninger',
    children,
  },
};

export const Searches: StoryVariant<Props> = {
  args: {
    icon: 'NewsNoSearches',
    title: 'Gemte søgninger',
    description:
      'Du har ikke nogle gemte søgninger. Du kan her se, hvis der er nye boliger i din gemte søgning.',
    children,
  },
};

export const Addresses: StoryVariant<Props> = {
  args: {
    icon: 'NewsNoAddresses',
    title: 'Gemte boliger',
    description: 'Du har ikke gemt nogle boliger endnu. Se ændringer i dine gemte boliger her.',
    children,
  },
};
