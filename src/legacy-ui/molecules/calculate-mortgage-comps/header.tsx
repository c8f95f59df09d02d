import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/ui/ui-atoms/icon-button/icon-button';
import { TOUCH_TARGET } from '@/ui-assets/spacing';
import { Heading } from '../../atoms/heading/heading';
import { MobileUiIcon } from '../../atoms/mobile-ui-icon/mobile-ui-icon';
import { MobileUiText } from '../../atoms/mobile-ui-text/mobile-ui-text';
import { Pressable } from '../../atoms/pressable/pressable';
import { colors } from '../../tokens/colors';
import { MORT_HEADER_TOGGLE_STATE } from './mort-header-toggle-state';

type HeaderProps = { onClose: () => void; onChange: (tab: MORT_HEADER_TOGGLE_STATE) => void };

const TABS = [
  { key: MORT_HEADER_TOGGLE_STATE.calc_loan, label: 'Beregn lån på boligen' },
  { key: MORT_HEADER_TOGGLE_STATE.calc_buypower, label: 'Beregn hvad du kan købe for' },
];

export function Header({ onClose, onChange }: HeaderProps) {
  const [active, setActive] = useState(MORT_HEADER_TOGGLE_STATE.calc_loan);
  return (
    <View>
      <View style={styles.row}>
        <Heading size={24}>Lån til boligen</Heading>
        <IconButton aria-label="Luk" onPress={onClose}>
          <MobileUiIcon name="close" style={styles.close} />
        </IconButton>
      </View>
      <View role="tablist" style={styles.row}>
        {TABS.map(({ key, label }) => {
          const isActive = key === active;
          return (
            <Pressable
              key={key}
              role="tab"
              aria-selected={isActive}
              style={[styles.tab, isActive && styles.active]}
              onPress={() => {
                setActive(key);
                onChange(key);
              }}
            >
              <MobileUiText size={12} bold={isActive} color={isActive ? colors.black : colors.darkGray}>
                {label}
              </MobileUiText>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'stretch', justifyContent: 'space-between' },
  close: { width: 24, height: 24, color: colors.black },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: TOUCH_TARGET,
    borderBottomWidth: 3,
    borderColor: 'transparent',
  },
  active: { borderColor: colors.black },
});
