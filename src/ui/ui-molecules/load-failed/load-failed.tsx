import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/ui-atoms/button/button';
import { SPACING } from '@/ui-assets/spacing';
import { IllustratedIntroduction } from '../illustrated-introduction/illustrated-introduction';

type LoadFailedProps = { title: string; onTryAgain: () => void };

/** Takes the place of what the backend did not answer. */
export function LoadFailed({ title, onTryAgain }: LoadFailedProps) {
  return (
    <IllustratedIntroduction
      illustration="no_connection"
      width={112}
      height={112}
      title={title}
      text="Der skete desværre en fejl. Prøv igen om lidt."
    >
      <View style={styles.action}>
        <Button variant="secondary" onPress={onTryAgain}>
          Prøv igen
        </Button>
      </View>
    </IllustratedIntroduction>
  );
}

const styles = StyleSheet.create({ action: { marginTop: SPACING.lg } });
