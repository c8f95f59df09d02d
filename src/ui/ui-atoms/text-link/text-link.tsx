import { StyleSheet } from 'react-native';
import { COLORS } from '@/ui-assets/colors';
import { TOUCH_TARGET } from '@/ui-assets/spacing';
import { PressArea } from '../press-area/press-area';
import { Text } from '../text/text';
import { useLargerOnTablets } from '../text/use-larger-on-tablets';

type TextLinkProps = { size?: number; children: string; onPress: () => void };

/** The quiet way on from a message, below its button. */
export function TextLink({ size = 14, children, onPress }: TextLinkProps) {
  const sized = useLargerOnTablets();
  return (
    <PressArea style={styles.link} onPress={onPress}>
      <Text style={[styles.text, sized(size)]}>{children}</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  link: { alignItems: 'center', justifyContent: 'center', minHeight: TOUCH_TARGET },
  text: { textAlign: 'center', color: COLORS.red.primary },
});
