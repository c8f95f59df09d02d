import { useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING, TOUCH_TARGET } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { useKeptPlace } from './use-kept-place';

type ExpandToggleProps = { isExpanded: boolean; more: string; fewer: string; onToggle: () => void };

/** Unfolds the rest of a short list, and folds it again. */
export function ExpandToggle({ isExpanded, more, fewer, onToggle }: ExpandToggleProps) {
  const label = isExpanded ? fewer : more;
  const view = useRef<ViewInstance>(null);
  const keepPlace = useKeptPlace(view, isExpanded);
  const toggle = () => {
    if (isExpanded) keepPlace();
    onToggle();
  };
  return (
    <View ref={view} collapsable={false}>
      <PressArea aria-label={label} aria-expanded={isExpanded} style={styles.toggle} onPress={toggle}>
        <Text style={styles.text}>{label}</Text>
        <Icon name={isExpanded ? 'Minus' : 'Plus'} size="sm" style={styles.icon} />
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: SPACING.xs,
    minHeight: TOUCH_TARGET,
  },
  text: { ...TYPE.body, fontWeight: 'bold', color: COLORS.content.primary },
  icon: { color: COLORS.content.primary },
});
