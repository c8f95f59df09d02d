import { StyleSheet, View } from 'react-native';
import type { UserSearchStats } from '@/data-access/user/user-search-stats';
import { ButtonGroup } from '@/ui/ui-atoms/button-group/button-group';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import type { TabOption } from '@/ui/ui-atoms/tab-option';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS, QUIET_TEXT } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING, TOUCH_TARGET } from '@/ui-assets/spacing';
import { FONT_SCALE, TIGHT_FONT_SCALE, TYPE } from '@/ui-assets/type';
import { CardArea } from '../card-area/card-area';
import { SwipeableWrapper } from '../swipeable-wrapper/swipeable-wrapper';

type UserSearchesSummaryProps<Group extends string> = {
  groups: readonly TabOption<Group>[];
  activeGroup: Group;
  searches: readonly UserSearchStats[];
  /** Takes the place of the searches where there are none. */
  emptyText?: string;
  onGroupChange: (group: Group) => void;
  onPressSearch: (search: UserSearchStats) => void;
  onFavorite?: (search: UserSearchStats) => void;
  onDelete: (search: UserSearchStats) => void;
  onPressSeeAll?: () => void;
};

export function UserSearchesSummary<Group extends string>({
  groups,
  activeGroup,
  searches,
  emptyText,
  onGroupChange,
  onPressSearch,
  onFavorite,
  onDelete,
  onPressSeeAll,
}: UserSearchesSummaryProps<Group>) {
  return (
    <View>
      <ButtonGroup groups={groups} activeKey={activeGroup} onChange={onGroupChange} />
      {searches.length === 0 && <Text style={styles.empty}>{emptyText}</Text>}
      {searches.map((search) => (
        <SwipeableWrapper
          key={search.searchID}
          name={search.metadata.name}
          isFavorite={search.isSaved}
          onFavorite={onFavorite && (() => onFavorite(search))}
          onDelete={() => onDelete(search)}
        >
          <SearchRow
            search={search}
            onPress={() => onPressSearch(search)}
            onFavorite={onFavorite && (() => onFavorite(search))}
            onDelete={() => onDelete(search)}
          />
        </SwipeableWrapper>
      ))}
      {onPressSeeAll && (
        <PressArea style={styles.seeAll} onPress={onPressSeeAll}>
          <Text style={styles.seeAllText}>Vis alle søgninger</Text>
          <Icon name="ArrowRight" size="xs" style={styles.arrow} />
        </PressArea>
      )}
    </View>
  );
}

export default UserSearchesSummary;

/** In large texts, one would hold little more than the place. */
const NAME_LINES = FONT_SCALE > TIGHT_FONT_SCALE ? 2 : 1;

type SearchRowProps = {
  search: UserSearchStats;
  onPress: () => void;
  onFavorite?: () => void;
  onDelete: () => void;
};

function SearchRow({ search, onPress, onFavorite, onDelete }: SearchRowProps) {
  const { isSaved = false, metadata, newHits } = search;
  // Unknown until it is counted, and where that failed.
  const count = newHits?.oneDay;
  const unit = count === 1 ? 'ny' : 'nye';
  return (
    <CardArea
      aria-label={count === undefined ? metadata.name : `${metadata.name}, ${count} ${unit}`}
      // What others reach by a swipe.
      actions={{ Gem: isSaved ? undefined : onFavorite, Slet: onDelete }}
      style={styles.row}
      onPress={onPress}
    >
      <View style={styles.tile}>
        <Icon name={isSaved ? 'HeartFilled' : 'PreviousSearch'} size="sm" style={styles.tileIcon} />
      </View>
      <View style={styles.label}>
        <Text numberOfLines={NAME_LINES} style={styles.name}>
          {metadata.name}
        </Text>
        <Icon name="ArrowRight" size="xs" style={styles.arrow} />
      </View>
      {count === undefined ? (
        <View style={styles.badgeRoom} />
      ) : (
        <View style={[styles.badgeRoom, styles.badge, count === 0 && styles.emptyBadge]}>
          <Text style={styles.badgeText}>
            <Text style={styles.count}>{count}</Text> {unit}
          </Text>
        </View>
      )}
    </CardArea>
  );
}

const styles = StyleSheet.create({
  empty: { ...TYPE.body, paddingVertical: SPACING.lg, textAlign: 'center', color: QUIET_TEXT },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.sm,
    minHeight: 64,
    paddingVertical: SPACING.xxs,
    borderBottomWidth: 1,
    borderColor: COLORS.border.subtle,
  },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: CORNERS.medium,
    backgroundColor: COLORS.bg.subtle,
  },
  tileIcon: { color: COLORS.red.primary },
  label: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
  name: { ...TYPE.body, flexShrink: 1, fontWeight: 'bold', color: COLORS.content.primary },
  arrow: { color: COLORS.content.primary },
  badgeRoom: { alignItems: 'center', minWidth: 48 },
  badge: {
    paddingHorizontal: SPACING.xs,
    paddingVertical: SPACING.xxs,
    borderRadius: CORNERS.medium,
    backgroundColor: COLORS.bg.historyPriceReduction,
  },
  emptyBadge: { opacity: 0.5, backgroundColor: COLORS.bg.subtle },
  badgeText: { ...TYPE.small, color: COLORS.content.primary },
  count: { fontWeight: 'bold' },
  seeAll: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: SPACING.xs,
    minHeight: TOUCH_TARGET,
    marginTop: SPACING.xs,
  },
  seeAllText: { ...TYPE.body, fontWeight: 'bold', color: COLORS.content.primary },
});
