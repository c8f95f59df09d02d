import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { COLORS } from '@/ui-assets/colors';
import { Icon, type IconName } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type FilterOptionProps = { label: string; icon: IconName; children: ReactNode };

/** One filter with its title. */
export function FilterOption({ label, icon, children }: FilterOptionProps) {
  return (
    <View role="group" aria-label={label} style={styles.filter}>
      <View style={styles.title}>
        <Icon name={icon} style={styles.icon} />
        <Heading level={3} style={styles.label}>
          {label}
        </Heading>
      </View>
      {children}
    </View>
  );
}

export default FilterOption;

const styles = StyleSheet.create({
  filter: { gap: SPACING.lg },
  title: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
  icon: { color: COLORS.content.primary },
  label: { ...TYPE.lead, flexShrink: 1, fontWeight: 'bold', color: COLORS.content.primary },
});
