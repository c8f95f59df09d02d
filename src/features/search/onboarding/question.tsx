import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

/** One page of the introduction: what it asks, and the ways to answer. */
export function Question({ title, children }: { title: string; children: ReactNode }) {
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      <Heading level={1} style={styles.title}>
        {title}
      </Heading>
      {children}
    </ScrollView>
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
  title: { ...TYPE.headline, fontWeight: 'bold', textAlign: 'center', color: COLORS.content.primary },
});
