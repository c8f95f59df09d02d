import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { WIDEST_COLUMN } from '@/ui/ui-organisms/section/use-side-room';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';

type PageSectionProps = {
  /** Belongs to the section above: no line parts them. */
  continues?: boolean;
  children: ReactNode;
};

/** Gives a section of the page its distances, and the line that parts it from the one above. */
export function PageSection({ continues = false, children }: PageSectionProps) {
  return (
    <View style={[styles.section, continues && styles.continued]}>
      {!continues && <View style={styles.line} />}
      <View style={styles.content}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { alignSelf: 'center', width: '100%', maxWidth: WIDEST_COLUMN, paddingTop: SPACING.xl },
  continued: { paddingTop: SPACING.lg },
  line: {
    height: 1,
    marginHorizontal: SPACING.lg,
    marginBottom: SPACING.xl,
    backgroundColor: COLORS.border.greys10,
  },
  content: { paddingHorizontal: SPACING.lg },
});
