import { StyleSheet, View } from 'react-native';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { RING_INSIDE } from '@/ui/ui-atoms/press-area/ring-inside';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon, type IconName } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

export type LinkItem = { title: string; icon?: IconName; url?: string; onPress?: () => void };

type LinkSectionProps = {
  title: string;
  /** Each with a title of its own. */
  links: readonly LinkItem[];
  onOpenUrl?: (url: string) => void;
};

/** Links below each other, in a block of their own. */
export function LinkSection({ title, links, onOpenUrl }: LinkSectionProps) {
  return (
    <View style={styles.section}>
      <Heading level={2} style={styles.title}>
        {title}
      </Heading>
      <View style={styles.block}>
        {links.map((link) => (
          <PressArea
            key={link.title}
            {...RING_INSIDE}
            role="link"
            style={styles.row}
            onPress={() => {
              link.onPress?.();
              if (link.url) onOpenUrl?.(link.url);
            }}
          >
            {link.icon && <Icon name={link.icon} size="sm" style={styles.icon} />}
            <Text style={styles.text}>{link.title}</Text>
            <Icon name="ArrowRight" size="custom" style={styles.arrow} />
          </PressArea>
        ))}
      </View>
    </View>
  );
}

export default LinkSection;

const styles = StyleSheet.create({
  section: { gap: SPACING.xs },
  title: { ...TYPE.small, fontWeight: 'bold', color: COLORS.content.primary },
  block: { gap: 1, overflow: 'hidden', borderRadius: CORNERS.medium },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.sm,
    minHeight: 48,
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.xs,
    backgroundColor: COLORS.white,
  },
  icon: { color: COLORS.content.primary },
  text: { ...TYPE.body, flex: 1, color: COLORS.content.primary },
  arrow: { width: 7, height: 10, color: COLORS.content.primary },
});
