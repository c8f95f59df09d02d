import { useNavigation, useScrollToTop } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useMemo, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { favoritesQuery } from '@/data-access/user/favorites-query';
import { userQuery } from '@/data-access/user/user-query';
import { useClosedByBack } from '@/foundation/mobile-hooks/use-closed-by-back';
import { useDeviceInfo } from '@/foundation/mobile-hooks/use-device-info';
import { favoritesPage } from '@/services/mobile-favorites/favorites-page';
import { mobileFavoritesQuery } from '@/services/mobile-favorites/mobile-favorites-query';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { useStored } from '@/state/use-stored';
import { OnceUserIsKnown } from '@/ui/connected/missing-answer/once-user-is-known';
import { TitledHomes, type TitledHomesRow } from '@/ui/connected/titled-homes/titled-homes';
import { Loader } from '@/ui/ui-atoms/loader/loader';
import { listState } from '@/ui/ui-organisms/list-frame/list-state';
import { NoSavedAddresses } from '@/ui/ui-organisms/no-saved-addresses/no-saved-addresses';
import { SPACING } from '@/ui-assets/spacing';
import { openSavedHome } from './open-saved-home';
import { Pagination } from './pagination';
import { toSavedRows } from './saved-sections';
import { SplitSavedHomes } from './split-saved-homes';
import { useSavedHomes } from './use-saved-homes';

/** A page of the saved homes, by what became of them. */
export function FavoriteAddressesList() {
  const list = useRef<FlashListRef<TitledHomesRow>>(null);
  const { showSplitView } = useDeviceInfo();
  const homes = useSavedHomes();
  const rows = useMemo(() => toSavedRows(homes), [homes]);
  const { page } = useStored(mobileFavoritesQuery.filters$);
  const isLoading = useStored(mobileFavoritesQuery.isLoading$);
  const hasFailed = useStored(favoritesQuery.hasLoadFailed$);
  const state = listState({ count: rows.length, isLoading, hasFailed });
  useScrollToTop(list);
  useClosedByBack(page > 1, toPageBefore);

  return (
    <View style={styles.page}>
      {showSplitView && state === 'shown' ? (
        <SplitSavedHomes homes={homes} />
      ) : (
        <TitledHomes
          // Each page begins at its top, whoever has turned it.
          key={page}
          ref={list}
          state={state}
          rows={rows}
          onPressHome={openSavedHome}
          failedTitle="Vi kunne ikke hente dine gemte boliger"
          onTryAgain={tryAgain}
          empty={<FavoritesNoSavedAddresses />}
          ListFooterComponent={Pagination}
          contentContainerStyle={styles.content}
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
