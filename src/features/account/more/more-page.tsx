import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BackArrow } from '@/ui/ui-atoms/back-arrow/back-arrow';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { Page } from '@/ui/ui-organisms/page/page';
import { COLORS } from '@/ui-assets/colors';
import { SPACING, TOUCH_TARGET } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

/** A page behind the tab's first one: its title, and the way back. */
export function MorePage({ title, children }: { title: string; children?: ReactNode }) {
  const { goBack } = useNavigation();
  return (
    <Page.Container backgroundColor={COLORS.bg.page}>
      <Page.Header backgroundColor={COLORS.bg.page} style={styles.header}>
        <BackArrow onPress={goBack} />
        <Heading level={1} style={styles.title}>
          {title}
        </Heading>
      </Page.Header>
      <Page.Content>
        <ScrollView tabIndex={0} contentContainerStyle={styles.page}>
          <View style={styles.column}>{children}</View>
        </ScrollView>
      </Page.Content>
    </Page.Container>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: SPACING.xs,
    paddingVertical: SPACING.xs,
  },
  // As far from the right edge as the arrow makes it from the left one.
  title: {
    ...TYPE.lead,
    flex: 1,
    marginRight: TOUCH_TARGET,
    fontWeight: 'bold',
    textAlign: 'center',
    color: COLORS.content.primary,
  },
  page: { padding: SPACING.lg },
  column: { alignSelf: 'center', width: '100%', maxWidth: 600 },
});
