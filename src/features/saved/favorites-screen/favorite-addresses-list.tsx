import { useNavigation, useScrollToTop } from '@react-navigation/native';
import type { FlashListRef, ViewToken } from '@shopify/flash-list';
import { type RefObject, use, useCallback, useMemo, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { favoritesQuery } from '@/data-access/user/favorites-query';
import { userQuery } from '@/data-access/user/user-query';
import { useClosedByBack } from '@/foundation/mobile-hooks/use-closed-by-back';
import { useDeviceInfo } from '@/foundation/mobile-hooks/use-device-info';
import { favoritesPage } from '@/services/mobile-favorites/favorites-page';
import { mobileFavoritesQuery } from '@/services/mobile-favorites/mobile-favorites-query';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { useStored } from '@/state/use-stored';
import type { Home } from '@/ui/connected/home-card/open-home';
import { OnceUserIsKnown } from '@/ui/connected/missing-answer/once-user-is-known';
import { TitledHomes, type TitledHomesRow } from '@/ui/connected/titled-homes/titled-homes';
import { IsOnScreen } from '@/ui/hosts/is-on-screen';
import { Loader } from '@/ui/ui-atoms/loader/loader';
import { listState } from '@/ui/ui-organisms/list-frame/list-state';
import { NoSavedAddresses } from '@/ui/ui-organisms/no-saved-addresses/no-saved-addresses';
import { SPACING } from '@/ui-assets/spacing';
import { openSavedHome } from './open-saved-home';
import { Pagination } from './pagination';
import { toSavedRows } from './saved-sections';
import { SplitSavedHomes } from './split-saved-homes';
import { type LookedAtHome, useLookedAtHome } from './use-looked-at-home';
import { useSavedHomes } from './use-saved-homes';

const HALF_IN_SIGHT = { itemVisiblePercentThreshold: 50 };
const ROOM_ABOVE = { viewOffset: -SPACING.lg };

/** A page of the saved homes, by what became of them. */
export function FavoriteAddressesList({ lastLook }: { lastLook: RefObject<LookedAtHome | undefined> }) {
  const list = useRef<FlashListRef<TitledHomesRow>>(null);
  const isSplit = useSplitViewInSight();
  const homes = useSavedHomes();
  const rows = useMemo(() => toSavedRows(homes), [homes]);
  const { page } = useStored(mobileFavoritesQuery.filters$);
  const isLoading = useStored(mobileFavoritesQuery.isLoading$);
  const hasFailed = useStored(favoritesQuery.hasLoadFailed$);
  const state = listState({ count: rows.length, isLoading, hasFailed });
  useScrollToTop(list);
  useClosedByBack(page > 1, toPageBefore);

  const { lookedAt, look } = useLookedAtHome(lastLook, page);
  const lookAtFirst = useCallback(
    ({ viewableItems }: { viewableItems: ViewToken<TitledHomesRow>[] }) => {
      const first = viewableItems.find(({ item }) => item.kind !== 'title');
      if (first) look(first.item.id);
    },
    [look],
  );
  const open = useCallback(
    (home: Home) => {
      const opened = rows.find((row) => row.kind !== 'title' && row.home === home);
      if (opened) look(opened.id);
      openSavedHome(home);
    },
    [rows, look],
  );

  return (
    <View style={styles.page}>
      {isSplit && state === 'shown' ? (
        <SplitSavedHomes homes={homes} startAt={lookedAt} onLook={look} onPressHome={open} />
      ) : (
        <TitledHomes
          // Each page begins at its top, whoever has turned it.
          key={page}
          ref={list}
          state={state}
          rows={rows}
          onPressHome={open}
          failedTitle="Vi kunne ikke hente dine gemte boliger"
          onTryAgain={tryAgain}
          empty={<FavoritesNoSavedAddresses />}
          ListFooterComponent={Pagination}
          contentContainerStyle={styles.content}
          initialScrollIndex={startIndex(rows, lookedAt)}
          initialScrollIndexParams={ROOM_ABOVE}
          viewabilityConfig={HALF_IN_SIGHT}
          onViewableItemsChanged={lookAtFirst}
        />
      )}
      {isLoading && (
        <View style={styles.loader}>
          <Loader />
        </View>
      )}
    </View>
  );
}

/** A tablet that is turned on the page of a home, and turned back there, finds its list untouched. */
function useSplitViewInSight() {
  const { showSplitView } = useDeviceInfo();
  const isOnScreen = use(IsOnScreen);
  const [isSplit, setIsSplit] = useState(showSplitView);
  if (isOnScreen && isSplit !== showSplitView) setIsSplit(showSplitView);
  return isSplit;
}

/** The first home of its kind comes with its title. */
function startIndex(rows: readonly TitledHomesRow[], home: string | undefined) {
  const index = rows.findIndex(({ id }) => id === home);
  if (index < 0) return undefined;
  return rows[index - 1]?.kind === 'title' ? index - 1 : index;
}

function FavoritesNoSavedAddresses() {
  const { navigate } = useNavigation();
  const user = useStored(userQuery.user$);
  return (
    <OnceUserIsKnown>
      <ScrollView contentContainerStyle={styles.empty}>
        <NoSavedAddresses
          isLoggedIn={!!user}
          onPressNavigateToSearch={() => navigate('SearchIndex')}
          onPressNavigateToLogin={() => navigate('Login')}
        />
      </ScrollView>
    </OnceUserIsKnown>
  );
}

const tryAgain = () => favoritesPage.reload();
const toPageBefore = () => mobileFavoritesService.prevPage();

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingTop: SPACING.lg, paddingHorizontal: SPACING.lg },
  empty: { flexGrow: 1, justifyContent: 'center', padding: SPACING.lg },
  loader: { position: 'absolute', top: SPACING.lg, alignSelf: 'center', pointerEvents: 'none' },
});
