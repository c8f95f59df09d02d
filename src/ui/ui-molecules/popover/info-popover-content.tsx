import { StyleSheet, View } from 'react-native';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SPACING } from '@/ui-assets/spacing';
import { FONT_SCALE, TYPE } from '@/ui-assets/type';

type InfoPopoverContentProps = { title: string; body: string; width?: number };

export function InfoPopoverContent({ title, body, width = 192 }: InfoPopoverContentProps) {
  return (
    <View style={[styles.card, { width: width * FONT_SCALE }]}>
      <View style={styles.band}>
        <Heading level={2} style={styles.title}>
          {title}
        </Heading>
      </View>
      <Text style={styles.body}>{body}</Text>
    </View>
  );
}

export default InfoPopoverContent;

const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderColor: COLORS.border.subtle,
    borderRadius: CORNERS.small,
    overflow: 'hidden',
    backgroundColor: COLORS.white,
  },
  band: {
    paddingHorizontal: SPACING.sm,
    paddingVertical: SPACING.xs,
    backgroundColor: COLORS.bg.page,
  },
  title: { ...TYPE.small, fontWeight: 'bold', color: COLORS.content.primary },
  body: {
    ...TYPE.small,
    paddingHorizontal: SPACING.sm,
    paddingVertical: SPACING.xs,
    color: COLORS.content.tertiary,
  },
});
