import { StyleSheet, View } from 'react-native';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { useStored } from '@/state/use-stored';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Spinner } from '@/ui/ui-atoms/spinner/spinner';
import { Text } from '@/ui/ui-atoms/text/text';
import { PinsPanel } from '@/ui/ui-organisms/pins-panel/pins-panel';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { PinCard } from './pin-card';
import { isPinnedHome, type PinnedHome } from './pinned-home';
import { PinsList } from './pins-list';

/** The homes of the chosen pin. */
export function MapPinDetailCarousel({ onClose }: { onClose: () => void }) {
  const ids = useStored(mobileSearchQuery.selectedMapPinIds$);
  return ids.length > 0 && <Panel key={ids[0]} ids={ids} onClose={onClose} />;
}

function Panel({ ids, onClose }: { ids: readonly string[]; onClose: () => void }) {
  const details = useStored(mobileSearchQuery.selectedMapPins$);
  const pins = details.filter(isPinnedHome);
  const isLoading = useStored(mobileSearchQuery.loading.pins$);

  const hasDetails = !isLoading && pins.length > 0;
  const width = ids.length > 1 ? WIDTH_OF_SEVERAL : WIDTH_OF_ONE;
  const failure = (
    <DetailsFailed
      text={failureText(ids.length, ids.length - pins.length)}
      onTryAgain={() => mobileSearchService.updateSelectedMapPinIds([...ids])}
    />
  );
  return (
    <PinsPanel floatingWidth={isTablet && (hasDetails || isLoading) ? width : undefined} onClose={onClose}>
      {hasDetails ? (
        <>
          <PinsDetail pins={pins} />
          {pins.length < ids.length && <View style={styles.someFailed}>{failure}</View>}
        </>
      ) : (
        <View style={styles.waiting}>
          {isLoading ? (
            <Spinner size="small" aria-label="Henter boligen" color={COLORS.content.primary} />
          ) : (
            failure
          )}
        </View>
      )}
    </PinsPanel>
  );
}

function PinsDetail({ pins }: { pins: readonly PinnedHome[] }) {
  const [pin] = pins;
  if (pins.length > 1) return <PinsList pins={pins} />;
  return pin && <PinCard pin={pin} />;
}

function failureText(all: number, failed: number) {
  if (failed < all) return `${failed} af boligerne kunne ikke hentes.`;
  return all === 1 ? 'Vi kunne ikke hente boligen.' : 'Vi kunne ikke hente boligerne.';
}

function DetailsFailed({ text, onTryAgain }: { text: string; onTryAgain: () => void }) {
  return (
    <View role="alert" style={styles.failure}>
      <Text style={styles.text}>{text}</Text>
      <PressArea reach={12} onPress={onTryAgain}>
        <Text style={[styles.text, styles.action]}>Prøv igen</Text>
      </PressArea>
    </View>
  );
}

const WIDTH_OF_SEVERAL = 500;
const WIDTH_OF_ONE = 300;

const styles = StyleSheet.create({
  // About as high as the cards that follow.
  waiting: { alignItems: 'center', justifyContent: 'center', minHeight: 250 },
  someFailed: { paddingTop: SPACING.md, paddingHorizontal: SPACING.md },
  failure: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: SPACING.xs },
  text: { ...TYPE.body, color: COLORS.content.primary },
  action: { fontWeight: 'bold', textDecorationLine: 'underline' },
});
