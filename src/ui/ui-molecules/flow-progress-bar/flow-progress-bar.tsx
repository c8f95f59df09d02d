import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type FlowProgressBarProps = {
  stepCount: number;
  /** Counted from 1. */
  currentStep: number;
};

/** How far somebody has come in a flow of several steps. */
export function FlowProgressBar({ stepCount, currentStep }: FlowProgressBarProps) {
  const steps = Array.from({ length: stepCount }, (_, index) => index + 1);
  return (
    <View style={styles.column}>
      <Text style={styles.caption}>
        {currentStep} ud af {stepCount}
      </Text>
      <View aria-hidden style={styles.bars}>
        {steps.map((step) => (
          <View key={step} style={[styles.bar, step <= currentStep && styles.active]} />
        ))}
      </View>
    </View>
  );
}

export default FlowProgressBar;

const styles = StyleSheet.create({
  column: { gap: SPACING.md },
  caption: { ...TYPE.body, textAlign: 'center', color: COLORS.content.secondary },
  bars: { flexDirection: 'row', gap: SPACING.xs },
  bar: { flex: 1, height: 4, borderRadius: 2, backgroundColor: COLORS.bg.disabled },
  active: { backgroundColor: COLORS.content.action },
});
