import { StyleSheet, View } from 'react-native';
import { frame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { ArrowButton } from '@/ui/ui-atoms/arrow-button/arrow-button';
import { Text } from '@/ui/ui-atoms/text/text';
import { AlertCard } from './alert-card';

type Props = React.ComponentProps<typeof AlertCard>;

export default {
  title: 'Organisms/AlertCard',
  component: AlertCard,
  decorators: [frame({ flex: 1, justifyContent: 'center', padding: 16 })],
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  args: { children: <Question />, onClose: () => console.log('Close') },
};

function Question() {
  return (
    <View style={styles.column}>
      <Text style={styles.text}>Giv os lov til at sende dig nyt om dine gemte søgninger.</Text>
      <ArrowButton size="sm" onPress={() => console.log('Activate')}>
        Giv samtykke
      </ArrowButton>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'flex-start', gap: 8 },
  text: { fontSize: 12, lineHeight: 20 },
});
