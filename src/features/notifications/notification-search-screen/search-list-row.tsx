import { StyleSheet } from 'react-native';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { HomeCard } from '@/ui/connected/home-card/home-card';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { COLORS } from '@/ui-assets/colors';
import { TYPE } from '@/ui-assets/type';
import type { SearchRow } from './search-rows';

export const CARD_WIDTH = isTablet ? 375 : undefined;

export function SearchListRow({ row }: { row: SearchRow }) {
  return row.kind === 'title' ? (
    <Heading level={2} style={styles.title}>
      {row.title}
    </Heading>
  ) : (
    <HomeCard home={row.home} width={CARD_WIDTH} />
  );
}

const styles = StyleSheet.create({
  title: { ...TYPE.title, fontWeight: 'bold', color: COLORS.content.primary },
});
