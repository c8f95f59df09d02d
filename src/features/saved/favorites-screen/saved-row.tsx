import { StyleSheet } from 'react-native';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { HomeCard } from '@/ui/connected/home-card/home-card';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { COLORS } from '@/ui-assets/colors';
import { TYPE } from '@/ui-assets/type';
import { openSavedHome } from './open-saved-home';
import type { SavedRow as Row } from './saved-sections';

const CARD_WIDTH = isTablet ? 375 : undefined;

/** A title of the list, or a saved home. */
export function SavedRow({ row }: { row: Row }) {
  return row.kind === 'title' ? (
    <Heading level={2} style={styles.title}>
      {row.title}
    </Heading>
  ) : (
    <HomeCard home={row.home} width={CARD_WIDTH} onPress={openSavedHome} />
  );
}

const styles = StyleSheet.create({
  title: { ...TYPE.title, fontWeight: 'bold', color: COLORS.content.primary },
});
