import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SheetActions } from '@/ui/hosts/sheet/sheet-actions';
import { Button } from '@/ui/ui-atoms/button/button';
import { useIsMeant } from '@/ui/ui-atoms/press-area/use-is-meant';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';

type FlowActionsProps = {
  /** Which one of the questions stands above. */
  page?: number;
  label: string;
  onGoOn: () => void;
};

/** The foot of every page of the introduction: nobody has to go through it. */
export function FlowActions({ page, label, onGoOn }: FlowActionsProps) {
  const { navigate } = useNavigation();
  const paddingBottom = Math.max(useSafeAreaInsets().bottom, SPACING.md);
  const isMeant = useIsMeant(page);
  const goOn = () => {
    // The second tap of a double tap would answer a question that nobody has read yet.
    if (isMeant()) onGoOn();
  };
  return (
    <View style={[styles.foot, { paddingBottom }]}>
      <View style={styles.column}>
        <SheetActions text="Spring over" onPressText={() => navigate('SearchIndex')}>
          <Button variant="secondary" onPress={goOn}>
            {label}
          </Button>
        </SheetActions>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  foot: {
    paddingTop: SPACING.md,
    borderTopWidth: 1,
    borderColor: COLORS.border.subtle,
    backgroundColor: COLORS.white,
  },
  column: { alignSelf: 'center', width: '100%', maxWidth: 600, paddingHorizontal: SPACING.lg },
});
