import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { FieldScrollView } from '@/platform/keyboard/field-scroll-view';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { UnseenHeading } from '@/ui/ui-atoms/heading/unseen-heading';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type QuestionProps = { title: string; hasLittleRoom?: boolean; children: ReactNode };

/** One page of the introduction: what it asks, and the ways to answer. */
export function Question({ title, hasLittleRoom = false, children }: QuestionProps) {
  return (
    <FieldScrollView contentContainerStyle={[styles.page, hasLittleRoom && styles.tight]}>
      {hasLittleRoom ? (
        <UnseenHeading title={title} />
      ) : (
        <Heading level={1} style={styles.title}>
          {title}
        </Heading>
      )}
      {children}
    </FieldScrollView>
  );
}

const styles = StyleSheet.create({
  page: {
    alignSelf: 'center',
    gap: SPACING.xl,
    width: '100%',
    maxWidth: 600,
    paddingHorizontal: SPACING.lg,
    paddingVertical: SPACING.xl,
  },
  tight: { gap: SPACING.md, paddingTop: 0, paddingBottom: SPACING.md },
  title: { ...TYPE.headline, fontWeight: 'bold', textAlign: 'center', color: COLORS.content.primary },
});
