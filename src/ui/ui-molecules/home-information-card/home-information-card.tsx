import { type ColorValue, StyleSheet, View } from 'react-native';
import { Button } from '@/ui/ui-atoms/button/button';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon, type IconName } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type HomeInformationCardProps = {
  title: string;
  icon: IconName;
  backgroundColor: ColorValue;
  buttonLabel: string;
  onPress: () => void;
};

/** Invites to something that the app can do. */
export function HomeInformationCard({
  title,
  icon,
  backgroundColor,
  buttonLabel,
  onPress,
}: HomeInformationCardProps) {
  return (
    <View style={[styles.card, { backgroundColor }]}>
      <View style={styles.row}>
        <Text style={styles.title}>{title}</Text>
        <Icon name={icon} size="custom" style={styles.illustration} />
      </View>
      <Button variant="secondary" onPress={onPress}>
        {buttonLabel}
      </Button>
    </View>
  );
}

export default HomeInformationCard;

const styles = StyleSheet.create({
  card: { gap: SPACING.lg, padding: SPACING.md, borderRadius: CORNERS.large },
  row: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: SPACING.md },
  title: { ...TYPE.lead, flex: 1, fontWeight: 'bold', color: COLORS.content.primary },
  illustration: { width: 83, height: 62 },
});
