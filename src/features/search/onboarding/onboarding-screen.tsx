import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { Page } from '@/ui/ui-organisms/page/page';
import { COLORS } from '@/ui-assets/colors';
import { OnboardingContent } from './onboarding-content';
import { OnboardingFooter } from './onboarding-footer';
import { OnboardingHeader } from './onboarding-header';

/** Leads somebody new through their first search, one question at a time. */
export function OnboardingScreen() {
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <Page.Container backgroundColor={COLORS.bg.page}>
        <Page.Header backgroundColor={COLORS.bg.page}>
          <OnboardingHeader />
        </Page.Header>
        <Page.Content>
          <OnboardingContent />
          <OnboardingFooter />
        </Page.Content>
      </Page.Container>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
