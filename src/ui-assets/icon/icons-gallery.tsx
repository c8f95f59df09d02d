import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { COLORS } from '../colors';
import { fontFamilyFor } from '../font-family';
import { Icon, type IconName } from './icon';
import * as iconSet from './icon-set';

const NAMES = Object.keys(iconSet) as IconName[];

/** Every icon there is, for the catalogue. */
export function IconsGallery() {
  return (
    <ScrollView contentContainerStyle={styles.tiles}>
      {NAMES.map((name) => (
        <View key={name} style={styles.tile}>
          <Icon name={name} style={styles.icon} />
          <Text style={styles.name}>{name}</Text>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  tile: {
    alignItems: 'center',
    minWidth: 64,
    padding: 8,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.content.tertiary,
  },
  icon: { color: COLORS.content.primary },
  name: { fontFamily: fontFamilyFor('normal'), fontSize: 12, color: COLORS.content.primary },
});
