import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MobileUiIcon } from '@/legacy-ui/atoms/mobile-ui-icon/mobile-ui-icon';
import { MobileUiText } from '@/legacy-ui/atoms/mobile-ui-text/mobile-ui-text';
import { Page } from '@/legacy-ui/templates/page/page';
import { COLORS } from '@/ui-assets/colors';
import type { IconName } from '@/ui-assets/icon/icon';
import type { IconStyle } from '@/ui-assets/icon/icon.types';
import { SPACING } from '@/ui-assets/spacing';

type PlainPageProps = {
  icon: IconName;
  iconStyle?: IconStyle;
  title: string;
  text: string;
  /** What people can do about it. */
  children: ReactNode;
};

/** One message in the middle of the screen. */
export function PlainPage({ icon, iconStyle, title, text, children }: PlainPageProps) {
  const insets = useSafeAreaInsets();
  return (
    <Page.Container>
      <Page.Content>
        <ScrollView
          alwaysBounceVertical={false}
          contentContainerStyle={[
            styles.content,
            { paddingTop: insets.top + SPACING.lg, paddingBottom: insets.bottom + SPACING.lg },
          ]}
        >
          <MobileUiIcon name={icon} style={[styles.icon, iconStyle]} />
          <View role="heading">
            <MobileUiText bold type="large" textStyle={styles.title}>
              {title}
            </MobileUiText>
          </View>
          <MobileUiText textStyle={styles.text}>{text}</MobileUiText>
          <View style={styles.actions}>{children}</View>
        </ScrollView>
      </Page.Content>
    </Page.Container>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: SPACING.xl,
  },
  icon: { width: 86, height: 86, marginBottom: SPACING.lg },
  title: { textAlign: 'center' },
  text: { maxWidth: 400, marginTop: SPACING.xs, textAlign: 'center', color: COLORS.content.secondary },
  actions: { alignItems: 'center', alignSelf: 'stretch', gap: SPACING.md, marginTop: SPACING.xl },
});
