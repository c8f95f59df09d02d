import { StyleSheet } from 'react-native';
import { AboveKeyboard } from '@/platform/keyboard/above-keyboard';
import { Page } from '@/ui/ui-organisms/page/page';
import { COLORS } from '@/ui-assets/colors';
import { OnboardingContent } from './onboarding-content';
import { OnboardingFooter } from './onboarding-footer';
import { OnboardingHeader } from './onboarding-header';

/** Leads somebody new through their first search, one question at a time. */
export function OnboardingScreen() {
  return (
    <AboveKeyboard style={styles.page}>
      <Page.Container backgroundColor={COLORS.bg.page}>
        <Page.Header backgroundColor={COLORS.bg.page}>
          <OnboardingHeader />
        </Page.Header>
        <Page.Content>
          <OnboardingContent />
          <OnboardingFooter />
        </Page.Content>
      </Page.Container>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
