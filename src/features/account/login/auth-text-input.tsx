import { type Ref, useState } from 'react';
import { StyleSheet, type TextInputInstance, type TextInputProps, View } from 'react-native';
import { Text } from '@/ui/ui-atoms/text/text';
import { TextInput } from '@/ui/ui-atoms/text-input/text-input';
import { COLORS, QUIET_TEXT } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SPACING } from '@/ui-assets/spacing';
import { LOGIN_TEXT } from './login-text';

export type AuthTextInputProps = TextInputProps & { ref?: Ref<TextInputInstance>; error?: string };

export function AuthTextInput({ error, style, onFocus, onBlur, ...rest }: AuthTextInputProps) {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <View>
      <View style={[styles.box, isFocused && styles.focused, !!error && styles.wrong]}>
        <TextInput
          placeholderTextColor={QUIET_TEXT}
          {...rest}
          style={[styles.input, style]}
          onFocus={(event) => {
            setIsFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setIsFocused(false);
            onBlur?.(event);
          }}
        />
      </View>
      {!!error && (
        <Text role="alert" maxFontSizeMultiplier={1.3} style={[LOGIN_TEXT.error, styles.error]}>
          {error}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderColor: COLORS.border.lightGray, borderRadius: CORNERS.medium },
  focused: { borderColor: COLORS.content.primary },
  wrong: { borderColor: COLORS.red.primary },
  input: { minHeight: 50, paddingHorizontal: SPACING.md, fontSize: 16 },
  // In the gap between two fields, so that they don't jump when one of them is wrong.
  error: { position: 'absolute', top: '100%', left: 0, right: 0, marginTop: 2 },
});
