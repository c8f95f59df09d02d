/*
 * Shows a user's saved and latest searches, or a page that stands in for them while they load,
 * when there are none, or for sold homes. The lists keep two states: whether they are being
 * edited, and which search is waiting in the save dialog. Using, deleting and saving go back to
 * the caller, whose new props then change the lists. A press on a heart leads to login, removal or
 * the dialog.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, SectionList, StyleSheet, View } from 'react-native';
import { userSearchToSearchFilters } from '@/data-access/user/conversions/user-search-to-search-filters';
import type { UserSearch } from '@/domain/search/user-search';
import { useUser } from '@/foundation/mobile-data-hooks/account/use-user';
import { TOUCH_TARGET } from '@/ui-assets/spacing';
import { Heading } from '../../atoms/heading/heading';
import { MobileUiText } from '../../atoms/mobile-ui-text/mobile-ui-text';
import { Pressable } from '../../atoms/pressable/pressable';
import { locale } from '../../da';
import { NoSearches } from '../../molecules/no-searches/no-searches';
import { SaveModal, type SaveModalProps } from '../../molecules/save-modal/save-modal';
import { SavedSoldNotImplemented } from '../../molecules/saved-sold-not-implemented/saved-sold-not-implemented';
import { SearchCardTablet } from '../../molecules/search-card-tablet/search-card-tablet';
import { SearchTile } from '../../molecules/search-tile/search-tile';
import { colors } from '../../tokens/colors';
import { spacings } from '../../tokens/sizes';
import { SearchType } from '../../utils/search-type';
import { heartAction, searchSections } from './search-sections';

export type PreviousSearchesProps = {
  savedSearches: readonly UserSearch[];
  unSavedSearches: readonly UserSearch[];
  loggedIn: boolean;
  /**
   * Chooses cards over tiles and widens the side margins. The caller decides; nothing is measured
   * here.
   */
  isPad?: boolean;
  searchType: SearchType;
  isLoading?: boolean;
  navigation?: SaveModalProps['navigation'];
  onToggleSaved: (search: UserSearch) => void;
  onRemoveSearch: (search: UserSearch) => void;
  onUseSearch: (search: UserSearch) => void;
  navigateToLogin: () => void;
};

/** The user's searches: the saved ones and the latest. */
export function PreviousSearches(props: PreviousSearchesProps) {
  const { savedSearches, unSavedSearches, loggedIn, searchType, isLoading = false, navigateToLogin } = props;
  // The order of these checks matters: sold homes get their own page even while loading, and
  // loading comes before the empty check, so that lists yet to arrive aren't taken for having no
  // searches.
  if (searchType === SearchType.offMarket) return <SavedSoldNotImplemented />;
  if (isLoading) return <ActivityIndicator size="large" color={colors.red} style={styles.loader} />;
  if (savedSearches.length + unSavedSearches.length === 0) {
    return <NoSearches loggedIn={loggedIn} logInPress={navigateToLogin} />;
  }
  // A component of its own, so that its hooks, and with them the request for consent, run only
  // when there are lists to show.
  return <SearchLists {...props} />;
}

function SearchLists({
  savedSearches,
  unSavedSearches,
  isPad = false,
  navigation,
  onToggleSaved,
  onRemoveSearch,
  onUseSearch,
  navigateToLogin,
}: PreviousSearchesProps) {
  const { user, userConsent, getUserConsent } = useUser();
  // Passed to each tile or card, so one button switches them all.
  const [isEditing, setIsEditing] = useState(false);
  // The search that the save dialog is open for. While undefined, the dialog isn't mounted.
  const [searchToSave, setSearchToSave] = useState<UserSearch>();
  // Asks when the lists appear, so that the answer can be there by the time the save dialog needs
  // it.
  useEffect(() => getUserConsent(), [getUserConsent]);

  // The keys must match what `heartAction` returns. Saving doesn't call the caller yet: it opens
  // the dialog, which is given `onToggleSaved`. The login callback is wrapped so that it isn't
  // handed the search.
  const heartActions = { signIn: () => navigateToLogin(), unsave: onToggleSaved, save: setSearchToSave };
  const renderSearch = ({ item: search }: { item: UserSearch }) => {
    // What tiles and cards have in common. A search with a blank name or none is titled "Danmark".
    const shared = {
      title: search.metadata.name || 'Danmark',
      filters: userSearchToSearchFilters(search),
      editMode: isEditing,
      onPress: () => onUseSearch(search),
      onDelete: () => onRemoveSearch(search),
    };
    // Goes by the user from the hook, as the dialog does; the `loggedIn` prop is used only for the
    // page without searches. A saved search with an ID goes straight to `onToggleSaved`, an
    // unsaved one to the dialog.
    const pressHeart = () => heartActions[heartAction(search, !!user)](search);
    return isPad ? (
      <SearchCardTablet
        {...shared}
        prevSearch
        isFavorite={search.isSaved}
        style={styles.card}
        onPressHeart={pressHeart}
      />
    ) : (
      <SearchTile {...shared} favorited={search.isSaved} onFavorite={pressHeart} />
    );
  };
  // The edit button comes after the list and floats over its top right corner, so it stays put
  // while the searches scroll.
  return (
    <View style={styles.lists}>
      <SectionList
        contentContainerStyle={isPad && styles.sideRoom}
        sections={searchSections(savedSearches, unSavedSearches)}
        keyExtractor={({ searchID }, index) => `searches${searchID || index}`}
        stickySectionHeadersEnabled
        renderSectionHeader={({ section: { title } }) => (
          <View style={styles.header}>
            <Heading type="big">{title}</Heading>
          </View>
        )}
        renderItem={renderSearch}
      />
      <Pressable style={[styles.edit, isPad && styles.editOnPad]} onPress={() => setIsEditing(!isEditing)}>
        <MobileUiText color={isEditing ? colors.red : colors.darkGray}>
          {isEditing ? locale.search.ok : locale.search.edit}
        </MobileUiText>
      </Pressable>
      {searchToSave && (
        <SaveModal
          visible
          loggedIn={!!user}
          search={searchToSave}
          navigation={navigation}
          userHasPushConsent={userConsent?.searches}
          onSaveSearch={onToggleSaved}
          onClose={() => setSearchToSave(undefined)}
        />
      )}
    </View>
  );
}

/**
 * Shared by the list's padding and the edit button, which must move in together on a tablet.
 */
const SIDE_ROOM = 64;

/**
 * The edit button is at least as high as a section header and has the same side spacing, so it
 * lines up with the topmost one. On a tablet both are a further 64 in from the edge.
 */
const styles = StyleSheet.create({
  loader: { flex: 1, alignSelf: 'center' },
  lists: { flex: 1 },
  // Within the list: it cuts off what lies outside, such as the crosses on the corners of cards.
  sideRoom: { paddingHorizontal: SIDE_ROOM },
  header: {
    justifyContent: 'center',
    minHeight: TOUCH_TARGET,
    paddingHorizontal: spacings.small,
    backgroundColor: colors.grayBackground,
  },
  card: { marginVertical: spacings.mini },
  edit: {
    position: 'absolute',
    top: 0,
    right: spacings.small,
    justifyContent: 'center',
    minHeight: TOUCH_TARGET,
  },
  editOnPad: { right: SIDE_ROOM + spacings.small },
});
