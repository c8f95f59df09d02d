import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/ui/ui-atoms/icon-button/icon-button';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { CardArea } from '../card-area/card-area';

type UserSearchCardProps = {
  name: string;
  /** As people read it. */
  scope: string;
  onPress?: () => void;
  onMenu?: () => void;
};

const MENU_NAME = 'Flere muligheder';

export function UserSearchCard({ name, scope, onPress, onMenu }: UserSearchCardProps) {
  return (
    <CardArea
      aria-label={`${name}, ${scope}`}
      actions={{ [MENU_NAME]: onMenu }}
      style={styles.card}
      onPress={onPress}
    >
      <View style={styles.picture}>
        <Icon name="MapView" size="custom" style={styles.map} />
        <Icon name="Radar" size="custom" style={styles.radar} />
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={3} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.scope}>{scope}</Text>
        <IconButton aria-label={`${MENU_NAME} for ${name}`} height={24} style={styles.menu} onPress={onMenu}>
          <Icon name="HorizontalDots" style={styles.dots} />
        </IconButton>
      </View>
    </CardArea>
  );
}

export default UserSearchCard;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: SPACING.md,
    padding: SPACING.sm,
    borderRadius: CORNERS.medium,
    backgroundColor: COLORS.white,
  },
  picture: { alignItems: 'center', justifyContent: 'center', width: 100, height: 92 },
  map: { position: 'absolute', width: 100, height: 92 },
  // In its place above the map, which lies out of the flow.
  radar: { position: 'absolute', width: 66, height: 66 },
  texts: { flex: 1 },
  name: { ...TYPE.body, fontWeight: 'bold', color: COLORS.content.primary },
  scope: { ...TYPE.small, fontWeight: 'bold', color: COLORS.content.tertiary },
  // Its dots take less room than it does.
  menu: { alignSelf: 'flex-end', marginTop: 'auto', marginBottom: -2 },
  dots: { color: COLORS.content.tertiary },
});
