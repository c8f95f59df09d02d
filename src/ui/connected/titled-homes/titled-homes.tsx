import type { ListRenderItemInfo } from '@shopify/flash-list';
import { type ComponentProps, useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { HomeCard } from '@/ui/connected/home-card/home-card';
import type { Home } from '@/ui/connected/home-card/open-home';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { ListFrame } from '@/ui/ui-organisms/list-frame/list-frame';
import { COLORS } from '@/ui-assets/colors';
import { TYPE } from '@/ui-assets/type';

export type TitledHomesRow =
  | { kind: 'title'; id: string; title: string }
  | { kind: 'case' | 'address' | 'preview'; id: string; home: Home };

type ListProps = ComponentProps<typeof ListFrame<TitledHomesRow>>;
type TitledHomesProps = Omit<ListProps, 'keyExtractor' | 'getItemType' | 'renderItem' | 'columnWidth'> & {
  /** Takes the place of opening the home's page. The same function on every render. */
  onPressHome?: (home: Home) => void;
};

const CARD_WIDTH = isTablet ? 375 : undefined;

/** A list of homes of all kinds, with titles between them. */
export function TitledHomes({ onPressHome, ...list }: TitledHomesProps) {
  const renderRow = useCallback(
    ({ item: row }: ListRenderItemInfo<TitledHomesRow>) =>
      row.kind === 'title' ? (
        <Heading level={2} style={styles.title}>
          {row.title}
        </Heading>
      ) : (
        <HomeCard home={row.home} width={CARD_WIDTH} onPress={onPressHome} />
      ),
    [onPressHome],
  );
  return (
    <ListFrame
      {...list}
      keyExtractor={keyOf}
      getItemType={kindOf}
      renderItem={renderRow}
      columnWidth={CARD_WIDTH}
    />
  );
}

const keyOf = ({ id }: TitledHomesRow) => id;
const kindOf = ({ kind }: TitledHomesRow) => kind;

const styles = StyleSheet.create({
  title: { ...TYPE.title, fontWeight: 'bold', color: COLORS.content.primary },
});
