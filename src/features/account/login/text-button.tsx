import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { TOUCH_TARGET } from '@/ui-assets/spacing';
import { LOGIN_TEXT } from './login-text';

type TextButtonProps = {
  title: string;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
};

export function TextButton({ title, style, onPress }: TextButtonProps) {
  return (
    <PressArea style={[styles.button, style]} onPress={onPress}>
      <Text style={LOGIN_TEXT.link}>{title}</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: { justifyContent: 'center', minHeight: TOUCH_TARGET },
});
