import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/ui-atoms/button/button';
import { LastingPicture } from '@/ui/ui-atoms/lasting-picture/lasting-picture';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { TIGHT_FONT_SCALE, TYPE } from '@/ui-assets/type';

type ReferralBarProps = {
  logoUri?: string;
  realtorName?: string;
  label?: string;
  onSeeAtRealtor?: () => void;
};

/** Stands below a home's page and leads to its realtor. */
export function ReferralBar({
  logoUri,
  realtorName,
  label = 'Se hos mægler',
  onSeeAtRealtor,
}: ReferralBarProps) {
  return (
    <View style={styles.bar}>
      <View style={styles.realtor}>
        <View style={styles.logo}>
          {!!logoUri && (
            <LastingPicture source={logoUri} alt="" fit="contain" style={StyleSheet.absoluteFill} />
          )}
        </View>
        <Text numberOfLines={1} maxFontSizeMultiplier={TIGHT_FONT_SCALE} style={styles.name}>
          {realtorName}
        </Text>
      </View>
      {onSeeAtRealtor && <Button onPress={onSeeAtRealtor}>{label}</Button>}
    </View>
  );
}

export default ReferralBar;

export const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACING.md,
    height: 88,
    paddingHorizontal: SPACING.lg,
    borderTopWidth: 1,
    borderColor: COLORS.border.lightGray,
    backgroundColor: COLORS.white,
  },
  realtor: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: SPACING.xs },
  logo: { width: 32, height: 32 },
  name: { ...TYPE.small, flexShrink: 1, maxWidth: 96, color: COLORS.content.primary },
});
