import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useAnalytics } from '@/foundation/mobile-hooks/analytics-hooks/use-analytics';
import { SearchType } from '@/foundation/mobile-utils/search-type';
import { Tabs } from '@/ui/ui-molecules/tabs/tabs';

export type TabsSwitcherProps<Key extends string> = {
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

export function TabsSwitcher<Key extends string>({ tabs, active, onChange, style }: TabsSwitcherProps<Key>) {
  const [selected, setSelected] = useState(active);
  const { logEvent } = useAnalytics();
  const select = (key: Key) => {
    setSelected(key);
    onChange(key);
    logEvent('search_tool', { type: 'search type switch', variation: VARIATIONS.get(key) });
  };
  return (
    <View style={style}>
      <Tabs
        options={tabs.map(({ title, key }) => ({ key, label: title }))}
        selected={selected}
        onSelect={select}
      />
    </View>
  );
}
