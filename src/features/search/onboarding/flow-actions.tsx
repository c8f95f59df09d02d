import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SheetActions } from '@/ui/hosts/sheet/sheet-actions';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';

/** The foot of every page of the introduction: nobody has to go through it. */
export function FlowActions({ children }: { children: ReactNode }) {
  const { navigate } = useNavigation();
  const paddingBottom = Math.max(useSafeAreaInsets().bottom, SPACING.md);
  return (
    <View style={[styles.foot, { paddingBottom }]}>
      <View style={styles.column}>
        <SheetActions text="Spring over" onPressText={() => navigate('SearchIndex')}>
          {children}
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
