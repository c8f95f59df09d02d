import { StyleSheet, View } from 'react-native';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { Section } from './section';

type Props = React.ComponentProps<typeof Section>;

export default { title: 'Organisms/Section', component: Section } satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = { args: { children: <Blocks /> } };

function Blocks() {
  return (
    <View style={styles.column}>
      {['Component 1', 'Component 2'].map((name) => (
        <View key={name} style={styles.block}>
          <Text style={{ color: COLORS.content.primary }}>{name}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 16 },
  block: { height: 100, padding: 24, backgroundColor: COLORS.bg.page },
});
