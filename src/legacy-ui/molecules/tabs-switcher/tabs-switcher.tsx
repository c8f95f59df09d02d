/*
 * Draws a row of tabs with a line that slides beneath the chosen one. A press marks the tab in the
 * component's own state, tells the caller and logs the choice. Every tab also reports its layout
 * once it is laid out, and the line is drawn from these measurements, so it's missing from the
 * very first render.
 */
import { useState } from 'react';
import { type LayoutRectangle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useAnalytics } from '@/foundation/mobile-hooks/analytics-hooks/use-analytics';
import { TOUCH_TARGET } from '@/ui-assets/spacing';
import { MobileUiText } from '../../atoms/mobile-ui-text/mobile-ui-text';
import { Pressable } from '../../atoms/pressable/pressable';
import { colors } from '../../tokens/colors';
import { spacings } from '../../tokens/sizes';
import { SearchType } from '../../utils/search-type';

export type TabsSwitcherProps<Key extends string> = {
  /**
   * Keys must differ, since they identify the tab to React and also index its measured place.
   */
  tabs: readonly { title: string; key: Key }[];
  /** The tab that is chosen at first. */
  active?: Key;
  onChange: (key: Key) => void;
  style?: StyleProp<ViewStyle>;
};

/** What analytics calls each kind of search. */
const VARIATIONS: ReadonlyMap<string, string> = new Map([
  [SearchType.onMarket, 'til salg'],
  [SearchType.offMarket, 'solgte'],
]);
const SLIDE = { duration: 200, easing: Easing.inOut(Easing.cubic) };

export function TabsSwitcher<Key extends string>({ tabs, active, onChange, style }: TabsSwitcherProps<Key>) {
  // Read at mount only: a later change of `active` doesn't move the choice.
  const [selected, setSelected] = useState(active);
  // Layouts by tab key. Tabs report one by one, so each update builds on the state before it;
  // otherwise tabs that report together would overwrite each other.
  const [places, setPlaces] = useState<Partial<Record<string, LayoutRectangle>>>({});
  const { logEvent } = useAnalytics();
  // Pressing the tab that is already chosen calls and logs again. A key without an entry in the
  // map is logged with an undefined variation.
  const select = (key: Key) => {
    setSelected(key);
    onChange(key);
    logEvent('search_tool', { type: 'search type switch', variation: VARIATIONS.get(key) });
  };
  // Waiting for all tabs keeps the line from starting below the first one, by the fallback
  // underneath, and then sliding to a choice that was measured later.
  const isMeasured = tabs.every(({ key }) => places[key]);
  // Without a choice, or with one that matches no tab, the line goes below the first tab. With no
  // tabs there is no place, and no line.
  const underlined = places[selected ?? ''] ?? places[tabs[0]?.key ?? ''];
  return (
    <View style={style}>
      <View role="tablist" style={styles.row}>
        {tabs.map(({ title, key }) => {
          const isSelected = key === selected;
          return (
            <Pressable
              key={key}
              role="tab"
              aria-selected={isSelected}
              style={styles.tab}
              onPress={() => select(key)}
              onLayout={({ nativeEvent: { layout } }) =>
                setPlaces((before) => ({ ...before, [key]: layout }))
              }
            >
              <MobileUiText type="large" bold={isSelected}>
                {title}
              </MobileUiText>
            </Pressable>
          );
        })}
      </View>
      {isMeasured && underlined && <Underline {...underlined} />}
    </View>
  );
}

/** Begins below its tab, and slides to the next one. */
function Underline({ x, width }: LayoutRectangle) {
  // A new place animates both values together: from x 0 and width 60 to x 80 and width 50, the
  // line moves and narrows within the same 200 ms.
  const place = useAnimatedStyle(() => ({
    width: withTiming(width, SLIDE),
    transform: [{ translateX: withTiming(x, SLIDE) }],
  }));
  return <Animated.View style={[styles.underline, place]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacings.medium },
  tab: { justifyContent: 'center', minHeight: TOUCH_TARGET },
  underline: { height: 1.5, backgroundColor: colors.red },
});
