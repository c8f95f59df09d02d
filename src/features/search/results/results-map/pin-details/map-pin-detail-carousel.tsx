import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useDeviceInfo } from '@/foundation/mobile-hooks/use-device-info';
import { backButton } from '@/platform/back-button/back-button';
import { useObservable } from '@/state/use-observable';
import { takeFocus } from '@/ui/hosts/sheet-host/take-focus';
import { IconButton } from '@/ui/ui-atoms/icon-button/icon-button';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SHADOWS } from '@/ui-assets/shadows';
import { SPACING, TOUCH_TARGET } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { mobileSearchQuery } from '../../../mobile-search/mobile-search-query';
import { mobileSearchService } from '../../../mobile-search/mobile-search-service';
import type { MapPinDetail } from '../../../mobile-search/mobile-search-state';
import { PinCard } from './pin-card';
import { PinsList } from './pins-list';

const NO_IDS: readonly string[] = [];
const NO_PINS: readonly MapPinDetail[] = [];

/** The homes of the chosen pin. */
export function MapPinDetailCarousel() {
  const [ids] = useObservable(mobileSearchQuery.selectedMapPinIds$, NO_IDS);
  return ids.length > 0 && <Panel key={ids[0]} ids={ids} />;
}

function Panel({ ids }: { ids: readonly string[] }) {
  const { isTablet } = useDeviceInfo();
  const [pins] = useObservable(mobileSearchQuery.selectedMapPins$, NO_PINS);
  const [isLoading] = useObservable(mobileSearchQuery.loading.pins$, true);
  const panel = useRef<View>(null);
  useEffect(() => {
    // Whoever chose the pin by a key finds its homes next.
    if (panel.current) takeFocus(panel.current);
  }, []);
  useFocusEffect(closeOnBack);

  const hasDetails = !isLoading && pins.length > 0;
  const place =
    isTablet && hasDetails
      ? [styles.floating, { width: pins.length > 1 ? WIDTH_OF_SEVERAL : WIDTH_OF_ONE }]
      : styles.bottom;
  return (
    <View ref={panel} role="region" aria-label="Valgte boliger" tabIndex={-1} style={[styles.panel, place]}>
      <IconButton
        aria-label="Luk"
        width={TOUCH_TARGET}
        height={TOUCH_TARGET}
        style={styles.close}
        onPress={close}
      >
        <Icon name="Close" size="sm" />
      </IconButton>
      {hasDetails ? (
        <PinsDetail pins={pins} />
      ) : (
        <View style={styles.waiting}>
          {isLoading ? (
            <ActivityIndicator size="small" aria-label="Henter boligen" color={COLORS.content.primary} />
          ) : (
            <DetailsFailed onTryAgain={() => mobileSearchService.updateSelectedMapPinIds([...ids])} />
          )}
        </View>
      )}
    </View>
  );
}

function PinsDetail({ pins }: { pins: readonly MapPinDetail[] }) {
  const [pin] = pins;
  if (pins.length > 1) return <PinsList pins={pins} />;
  return pin && <PinCard pin={pin} />;
}

function DetailsFailed({ onTryAgain }: { onTryAgain: () => void }) {
  return (
    <View role="alert" style={styles.failure}>
      <Text style={styles.text}>Vi kunne ikke hente boligen.</Text>
      <PressArea reach={12} onPress={onTryAgain}>
        <Text style={[styles.text, styles.action]}>Prøv igen</Text>
      </PressArea>
    </View>
  );
}

function close() {
  mobileSearchService.resetSelectedMapPins();
}

const closeOnBack = () =>
  backButton.onPress(() => {
    close();
    return true;
  });

const WIDTH_OF_SEVERAL = 500;
const WIDTH_OF_ONE = 300;

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    paddingVertical: SPACING.md,
    backgroundColor: COLORS.white,
    ...SHADOWS.sheet,
  },
  bottom: {
    bottom: 0,
    left: 0,
    right: 0,
    borderTopLeftRadius: CORNERS.large,
    borderTopRightRadius: CORNERS.large,
  },
  floating: { top: '25%', alignSelf: 'center', borderRadius: CORNERS.large },
  close: {
    position: 'absolute',
    top: -TOUCH_TARGET - SPACING.sm,
    right: SPACING.md,
    ...SHADOWS.floating,
  },
  // About as high as the cards that follow.
  waiting: { alignItems: 'center', justifyContent: 'center', minHeight: 250 },
  failure: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: SPACING.xs },
  text: { ...TYPE.body, color: COLORS.content.primary },
  action: { fontWeight: 'bold', textDecorationLine: 'underline' },
});
