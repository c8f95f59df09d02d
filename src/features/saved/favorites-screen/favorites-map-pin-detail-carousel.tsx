import { createAddress } from '@/domain/domain-addresses/create-address';
import { createCase } from '@/domain/domain-cases/create-case';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { openSavedAddress, openSavedCase } from '@/foundation/open-saved-home';
import { useCalculateMortgage } from '@/services/calculate-mortgage/use-calculate-mortgage';
import { mobileFavoritesQuery } from '@/services/mobile-favorites/mobile-favorites-query';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { useObservable } from '@/state/use-observable';
import { AddressListCard } from '@/ui/ui-molecules/address-list-card/address-list-card';
import { CaseListCard } from '@/ui/ui-molecules/case-list-card/case-list-card';
import { CardRow } from '@/ui/ui-organisms/card-row/card-row';
import { PinsPanel } from '@/ui/ui-organisms/pins-panel/pins-panel';
import { usePinImageHeight } from '@/ui/ui-organisms/pins-panel/use-pin-image-height';
import { SPACING } from '@/ui-assets/spacing';
import { type SavedRow, toSavedRows } from './saved-sections';
import { clearSelection } from './use-favorites-map';

type PinnedHome = Extract<SavedRow, { kind: 'case' | 'address' }>;

const WIDTH_OF_ONE = 375;
const WIDTH_OF_SEVERAL = 500;
const SHARE_OF_TABLET = 0.25;
const SINGLE_CARD_STYLE = { paddingHorizontal: SPACING.lg };

/** The saved homes whose pin was pressed. */
export function FavoritesMapPinDetailCarousel() {
  const imageHeight = usePinImageHeight();
  const [onMarket = []] = useObservable(mobileFavoritesQuery.selectedOnMarketMapPins$);
  const [offMarket = []] = useObservable(mobileFavoritesQuery.selectedOffMarketMapPins$);
  const homes = toSavedRows({ onMarket, offMarket, previews: [] }).filter(isPinned);
  const [home] = homes;
  if (!home) return null;
  const areSeveral = homes.length > 1;
  const width = areSeveral ? WIDTH_OF_SEVERAL : WIDTH_OF_ONE;
  return (
    <PinsPanel key={home.id} floatingWidth={isTablet ? width : undefined} onClose={clearSelection}>
      {areSeveral ? (
        <CardRow
          homes={homes}
          keyOf={idOf}
          widthFactor={isTablet ? SHARE_OF_TABLET : undefined}
          renderCard={(each, size) => (
            <PinnedHomeCard
              home={each}
              width={size.width}
              imageHeight={Math.min(size.imageHeight, imageHeight)}
            />
          )}
        />
      ) : (
        <PinnedHomeCard home={home} imageHeight={imageHeight} style={SINGLE_CARD_STYLE} />
      )}
    </PinsPanel>
  );
}

type PinnedHomeCardProps = {
  home: PinnedHome;
  width?: number;
  imageHeight: number;
  style?: typeof SINGLE_CARD_STYLE;
};

function PinnedHomeCard({ home: pinned, ...look }: PinnedHomeCardProps) {
  const { handleOpenCalcMortgage } = useCalculateMortgage();
  if (pinned.kind === 'address') {
    return (
      <AddressListCard
        {...look}
        isFavorite
        address={createAddress({ ...pinned.home, cases: undefined })}
        onPress={() => openSavedAddress(pinned.home)}
        onToggleFavorite={() => mobileFavoritesService.toggleAddress(pinned.home)}
      />
    );
  }
  const home = createCase(pinned.home);
  return (
    <CaseListCard
      {...look}
      isFavorite
      caseEntity={home}
      scope={pinned.scope}
      onPress={() => openSavedCase(pinned.home)}
      onToggleFavorite={() => mobileFavoritesService.toggleCase(pinned.home)}
      onCalcMortgage={pinned.scope === 'on_market' ? () => handleOpenCalcMortgage(home) : undefined}
    />
  );
}

const idOf = ({ id }: PinnedHome) => id;
const isPinned = (row: SavedRow): row is PinnedHome => row.kind === 'case' || row.kind === 'address';
