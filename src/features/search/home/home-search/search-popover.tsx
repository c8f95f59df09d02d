import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { type Box, measureOnPage } from '@/platform/device/measure-on-page';
import { useDimensions } from '@/platform/device/use-dimensions';
import { Button } from '@/ui/ui-atoms/button/button';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { Text } from '@/ui/ui-atoms/text/text';
import { PopoverLayer } from '@/ui/ui-molecules/popover/popover-layer';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { useSearchPopover } from './use-search-popover';

const TITLE = 'Se seneste og gemte søgninger her';

/** Tells once what else the search box is good for. */
export function SearchPopover({ children }: { children: ReactNode }) {
  const { isVisible, close } = useSearchPopover();
  const anchor = useRef<ViewInstance>(null);
  const [anchorBox, setAnchorBox] = useState<Box>();
  const measure = useCallback(() => measureOnPage(anchor.current, setAnchorBox), []);
  const { width } = useDimensions('window');
  // biome-ignore lint/correctness/useExhaustiveDependencies: on a turned tablet the box has its old size, but another place
  useEffect(measure, [width]);

  return (
    <View ref={anchor} collapsable={false} style={styles.anchor} onLayout={measure}>
      {children}
      {isVisible && (
        // It comes only once, so it opens again where others close.
        <PopoverLayer key={width} label={TITLE} anchorBox={anchorBox} side="below" onClose={close}>
          <View style={styles.card}>
            <Heading level={2} style={styles.title}>
              {TITLE}
            </Heading>
            <Text style={styles.text}>
              Du kan stadig se dine tidligere søgninger samt alle gemte søgninger, når du klikker her i
              søgefeltet.
            </Text>
            <Button variant="secondary" onPress={close}>
              Ok, det er forstået
            </Button>
          </View>
        </PopoverLayer>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  anchor: { flex: 1 },
  card: {
    gap: SPACING.sm,
    maxWidth: 320,
    padding: SPACING.md,
    borderRadius: CORNERS.medium,
    backgroundColor: COLORS.white,
  },
  title: { ...TYPE.lead, fontWeight: 'bold', color: COLORS.content.primary },
  text: { ...TYPE.body, color: COLORS.content.secondary },
});
