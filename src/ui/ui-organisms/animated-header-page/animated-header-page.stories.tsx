/*
 * Shows the page with a solid header and with one that starts out transparent. Both variants share
 * `page` and differ in the header's content and in the props that control transparency.
 */
import { StyleSheet, View } from 'react-native';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { AnimatedHeaderPage } from './animated-header-page';

type Props = React.ComponentProps<typeof AnimatedHeaderPage>;

export default {
  title: 'Organisms/AnimatedHeaderPage',
  component: AnimatedHeaderPage,
} satisfies StoryMeta<Props>;

/**
 * `Items` is hoisted, and it reads `styles` only when rendered, so both may stand further down.
 */
const page = { backgorundColor: COLORS.bg.tag, children: <Items /> };

export const Default: StoryVariant<Props> = {
  args: { ...page, content: <HeaderContent color={COLORS.bg.tag} /> },
};
/**
 * The header turns solid once the offset exceeds 96, so at 97 but not at 96. Its content has no
 * colour of its own, or it would cover that change.
 */
export const TransparentHeader: StoryVariant<Props> = {
  args: { ...page, content: <HeaderContent color="transparent" />, transparent: true, scrollOffset: 96 },
};

function HeaderContent({ color }: { color: string }) {
  return (
    <View style={[styles.header, { backgroundColor: color }]}>
      <Text>Header content</Text>
    </View>
  );
}

/**
 * Ten items of 96 plus margins of 8 above and below make 1120, to give the page something to
 * scroll.
 */
function Items() {
  return Array.from({ length: 10 }, (_, index) => `Item ${index}`).map((item) => (
    <View key={item} style={styles.item}>
      <Text style={styles.itemText}>{item}</Text>
    </View>
  ));
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', width: '100%' },
  item: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 96,
    margin: 8,
    borderRadius: 8,
    backgroundColor: COLORS.bg.realEstate,
  },
  itemText: { fontSize: 24, color: COLORS.content.primary },
});
