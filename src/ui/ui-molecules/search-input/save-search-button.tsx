import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useDimensions } from '@/platform/device/use-dimensions';
import { isMeantForBefore } from '@/ui/ui-atoms/press-area/double-tap';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type SaveSearchButtonProps = { isSaved: boolean; isLarge: boolean; onPress: () => void };

/** On narrow phones the label would leave no room for the name of the place beside it. */
const LABELLED_FROM_WIDTH = 360;

export function SaveSearchButton({ isSaved, isLarge, onPress }: SaveSearchButtonProps) {
  const hasLabel = useDimensions('window').width >= LABELLED_FROM_WIDTH && isLarge && !isSaved;
  const grownAt = useRef(Number.NEGATIVE_INFINITY);
  useEffect(() => {
    if (hasLabel) grownAt.current = performance.now();
  }, [hasLabel]);
  return (
    <PressArea
      aria-label={isSaved ? 'Søgningen er gemt' : 'Gem søgning'}
      style={[styles.button, isSaved && styles.saved]}
      onPress={() => {
        // The button that it has just pushed aside.
        if (!isMeantForBefore(grownAt.current)) onPress();
      }}
    >
      <Icon
        name={isSaved ? 'NotificationsActive' : 'SearchNotification'}
        style={isSaved ? styles.savedIcon : styles.icon}
      />
      {hasLabel && <Text style={styles.label}>Gem</Text>}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.xs,
    minWidth: 48,
    height: 48,
    paddingHorizontal: SPACING.sm,
    borderRadius: CORNERS.round,
    backgroundColor: COLORS.content.action,
  },
  saved: { backgroundColor: COLORS.bg.disabled },
  icon: { color: COLORS.white },
  savedIcon: { color: COLORS.content.primary },
  label: { ...TYPE.body, fontWeight: 'bold', color: COLORS.white },
});
