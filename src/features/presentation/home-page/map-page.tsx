import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { UnseenHeading } from '@/ui/ui-atoms/heading/unseen-heading';
import { MapButton } from '@/ui/ui-atoms/map-button/map-button';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';

export type MapType = 'standard' | 'satellite';

type MapPageProps = {
  /** The map. It fills the page. */
  children: ReactNode;
  mapType: MapType;
  /** Stands over the map, above the way out. */
  notice?: ReactNode;
  /** Stands below the map. */
  footer?: ReactNode;
  onToggleMapType: () => void;
  onClose: () => void;
};

/** A map over the whole screen, with a switch to aerial photos and a way out. */
export function MapPage({ children, mapType, notice, footer, onToggleMapType, onClose }: MapPageProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <UnseenHeading title="Kort" />
      <View style={styles.map}>
        {children}
        <MapButton
          label={mapType === 'standard' ? 'Satellit' : 'Kort'}
          icon="Satellite"
          style={[styles.toggle, { top: Math.max(DISTANCE_FROM_TOP, top + SPACING.xs) }]}
          onPress={onToggleMapType}
        />
        <View style={[styles.bottom, { bottom: DISTANCE_FROM_BOTTOM + (footer ? 0 : bottom) }]}>
          {notice}
          <MapButton label="Luk kort" icon="Close" onPress={onClose} />
        </View>
      </View>
      {footer}
    </View>
  );
}

const DISTANCE_FROM_TOP = 65;
const DISTANCE_FROM_BOTTOM = 26;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  map: { flex: 1 },
  toggle: { position: 'absolute', right: SPACING.lg },
  bottom: {
    position: 'absolute',
    right: SPACING.lg,
    left: SPACING.lg,
    gap: SPACING.md,
    pointerEvents: 'box-none',
  },
});
