import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { AboveKeyboard } from '@/platform/keyboard/above-keyboard';
import { FieldScrollView } from '@/platform/keyboard/field-scroll-view';
import { keyboard } from '@/platform/keyboard/keyboard';
import { Page } from '@/ui/ui-organisms/page/page';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { AuthHeader } from './auth-header';

type LoginPageProps = {
  children: ReactNode;
  /** Stays in sight below the content, also above the keyboard. */
  action?: ReactNode;
  disableGoBack?: boolean;
  /** Puts short content in the middle of the page. */
  centred?: boolean;
};

/** The frame of every login screen. A tap beside the fields closes the keyboard. */
export function LoginPage({ children, action, disableGoBack, centred = false }: LoginPageProps) {
  // The phone's own buttons lie over the foot of the page.
  const paddingBottom = Math.max(useSafeAreaInsets().bottom, SPACING.lg);
  return (
    <AboveKeyboard style={styles.page}>
      <Page.Container>
        <Page.Header>
          <AuthHeader disableGoBack={disableGoBack} />
        </Page.Header>
        <Page.Content
          style={[styles.content, isTablet && styles.tabletContent]}
          onStartShouldSetResponder={() => true}
          onResponderRelease={keyboard.dismiss}
        >
          <View style={isTablet ? styles.tabletColumn : styles.page}>
            <FieldScrollView contentContainerStyle={[styles.body, centred && styles.centred]}>
              {children}
            </FieldScrollView>
            {action && <View style={[styles.action, { paddingBottom }]}>{action}</View>}
          </View>
        </Page.Content>
      </Page.Container>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { backgroundColor: COLORS.white },
  tabletContent: { justifyContent: 'center' },
  // The action stays near the fields that it belongs to.
  tabletColumn: { flexShrink: 1, alignSelf: 'center', width: 494 },
  body: { paddingHorizontal: SPACING.lg, paddingTop: SPACING.md, paddingBottom: SPACING.md },
  // A little above the middle where there is room.
  centred: { flexGrow: 1, justifyContent: 'center', paddingTop: SPACING.xs, paddingBottom: SPACING.xxl },
  action: { paddingHorizontal: SPACING.lg, paddingTop: SPACING.xs },
});
