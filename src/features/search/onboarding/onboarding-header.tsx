import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useClosedByBack } from '@/foundation/mobile-hooks/use-closed-by-back';
import { keyboard } from '@/platform/keyboard/keyboard';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { useStored } from '@/state/use-stored';
import { IconButton } from '@/ui/ui-atoms/icon-button/icon-button';
import { FlowProgressBar } from '@/ui/ui-molecules/flow-progress-bar/flow-progress-bar';
import { COLORS } from '@/ui-assets/colors';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { onboardingQuery } from './onboarding-query';
import { onboardingService } from './onboarding-service';
import { ONBOARDING_STAGES } from './onboarding-store';

export function OnboardingHeader() {
  const { goBack, navigate } = useNavigation();
  const currentIndex = useStored(onboardingQuery.flow.currentIndex$);
  useClosedByBack(currentIndex > 0, toQuestionBefore);
  const back = () => {
    keyboard.dismiss();
    if (currentIndex > 0) {
      toQuestionBefore();
      return;
    }
    reset();
    goBack();
  };
  const close = () => {
    keyboard.dismiss();
    reset();
    navigate('SearchIndex');
  };
  return (
    <View style={styles.row}>
      <IconButton aria-label="Tilbage" style={styles.button} onPress={back}>
        <Icon name="ArrowLeft" style={styles.icon} />
      </IconButton>
      <View style={styles.progress}>
        <FlowProgressBar stepCount={ONBOARDING_STAGES.length} currentStep={currentIndex + 1} />
      </View>
      <IconButton aria-label="Luk" style={styles.button} onPress={close}>
        <Icon name="Close" style={styles.icon} />
      </IconButton>
    </View>
  );
}

const toQuestionBefore = () => onboardingService.flowNavigateBackwards();

function reset() {
  mobileSearchService.resetFilters('on_market');
  onboardingService.resetFlow();
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignSelf: 'center',
    gap: SPACING.sm,
    width: '100%',
    maxWidth: 600,
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.md,
  },
  button: { backgroundColor: 'transparent' },
  icon: { color: COLORS.content.primary },
  progress: { flex: 1, paddingTop: SPACING.xs },
});
