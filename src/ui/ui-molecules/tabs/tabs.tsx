import { Fragment, useEffect, useRef, useState } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useDimensions } from '@/platform/device/use-dimensions';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import type { TabOption } from '@/ui/ui-atoms/tab-option';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SPACING } from '@/ui-assets/spacing';
import { TIGHT_FONT_SCALE, TYPE } from '@/ui-assets/type';

type TabsProps<Key extends string> = {
  options: readonly TabOption<Key>[];
  selected?: string;
  onSelect: (key: Key) => void;
};

const ROOMY_FROM_WIDTH = 350;

type Place = Pick<LayoutRectangle, 'x' | 'width'>;

export function Tabs<Key extends string>({ options, selected, onSelect }: TabsProps<Key>) {
  const isRoomy = useDimensions('window').width >= ROOMY_FROM_WIDTH;
  const [places, setPlaces] = useState<Partial<Record<string, Place>>>({});
  const isMeasured = options.every(({ key }) => places[key]);
  // People may not have chosen any of them yet.
  const isOneSelected = options.some(({ key }) => key === selected);
  const underlined = isMeasured && isOneSelected && selected ? places[selected] : undefined;

  const x = useSharedValue(0);
  const width = useSharedValue(0);
  const underlineStyle = useAnimatedStyle(() => ({
    width: width.get(),
    transform: [{ translateX: x.get() }],
  }));

  const isPlaced = useRef(false);
  useEffect(() => {
    if (!underlined) return;
    // It moves when another tab is chosen. Finding its first place is no news to anybody.
    const moveTo = isPlaced.current ? withTiming<number> : (value: number) => value;
    isPlaced.current = true;
    x.set(moveTo(underlined.x));
    width.set(moveTo(underlined.width));
  }, [underlined, x, width]);

  const press = (key: Key) => {
    onSelect(key);
    // The line sets off at once: what the choice starts may keep the next render waiting.
    const place = isMeasured && places[key];
    if (!place) return;
    x.set(withTiming(place.x));
    width.set(withTiming(place.width));
  };

  return (
    <View style={styles.container}>
      <View role="tablist" style={styles.row}>
        {options.map(({ key, label }, index) => {
          const isSelected = key === selected;
          const size = [styles.label, !isRoomy && TYPE.body];
          return (
            <Fragment key={key}>
              {index > 0 && <View style={[styles.gap, !isRoomy && styles.tightGap]} />}
              <PressArea
                role="tab"
                aria-selected={isSelected}
                aria-label={label}
                reach={7}
                style={styles.tab}
                onPress={() => press(key)}
                onLayout={({ nativeEvent: { layout } }) =>
                  setPlaces((before) => ({ ...before, [key]: { x: layout.x, width: layout.width } }))
                }
              >
                {/* Keeps the room of the bold letters, so that no tab moves when another one is chosen. */}
                <Text
                  aria-hidden
                  maxFontSizeMultiplier={TIGHT_FONT_SCALE}
                  style={[size, styles.selectedLabel, styles.room]}
                >
                  {label}
                </Text>
                <Text
                  maxFontSizeMultiplier={TIGHT_FONT_SCALE}
                  style={[size, styles.shownLabel, isSelected && styles.selectedLabel]}
                >
                  {label}
                </Text>
              </PressArea>
            </Fragment>
          );
        })}
      </View>
      {underlined && <Animated.View style={[styles.underline, underlineStyle]} />}
    </View>
  );
}

export default Tabs;

const styles = StyleSheet.create({
  container: { alignSelf: 'center', maxWidth: '100%' },
  row: { flexDirection: 'row' },
  // Larger words take some of it.
  gap: { flexShrink: 1, width: SPACING.xl, minWidth: SPACING.xs },
  tightGap: { width: SPACING.md },
  tab: { paddingBottom: 6, borderRadius: CORNERS.small },
  label: { ...TYPE.lead, color: COLORS.content.greys7 },
  room: { opacity: 0 },
  shownLabel: { position: 'absolute', right: 0, left: 0, textAlign: 'center' },
  selectedLabel: { fontWeight: 'bold', color: COLORS.content.primary },
  underline: { height: 2, backgroundColor: COLORS.content.action },
});
