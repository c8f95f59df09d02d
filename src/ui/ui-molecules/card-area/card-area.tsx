import { StyleSheet } from 'react-native';
import { PressArea, type PressAreaProps } from '@/ui/ui-atoms/press-area/press-area';
import { RING_INSIDE } from '@/ui/ui-atoms/press-area/ring-inside';

type CardAreaProps = Pick<PressAreaProps, 'style' | 'children' | 'onPress'> & {
  /** All that the card tells, since screen readers read it as one. */
  'aria-label': string;
  /**
   * What the buttons inside the card do, by their names. Phones hide those buttons from screen readers, which
   * offer these in their place.
   */
  actions?: Readonly<Record<string, (() => void) | undefined>>;
};

/** A card that opens what it shows. A link, because browsers allow no button inside a button. */
export function CardArea({ actions = {}, ...rest }: CardAreaProps) {
  const hasMargins = !!StyleSheet.flatten(rest.style)?.paddingHorizontal;
  return (
    <PressArea
      {...rest}
      {...(hasMargins ? RING_WITHIN_MARGINS : RING_INSIDE)}
      role="link"
      disabled={!rest.onPress}
      pressedStyle={styles.pressed}
      accessibilityActions={Object.keys(actions)
        .filter((name) => actions[name])
        .map((name) => ({ name, label: name }))}
      onAccessibilityAction={({ nativeEvent }) => actions[nativeEvent.actionName]?.()}
    />
  );
}

const RING_WITHIN_MARGINS = { dataSet: { ring: 'within-margins' } };

const styles = StyleSheet.create({
  pressed: { opacity: 0.75 },
});
