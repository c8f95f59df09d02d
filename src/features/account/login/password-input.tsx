import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { QUIET_TEXT } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { AuthTextInput, type AuthTextInputProps } from './auth-text-input';

type PasswordInputProps = Pick<
  AuthTextInputProps,
  'ref' | 'placeholder' | 'value' | 'returnKeyType' | 'onChangeText' | 'onBlur' | 'onSubmitEditing'
> & {
  /** What the phone's password keeper offers. */
  kind: 'current' | 'new';
};

const KEEPER = {
  current: { autoComplete: 'current-password', textContentType: 'password' },
  new: { autoComplete: 'new-password', textContentType: 'newPassword' },
} as const;

/** Hidden, until someone wants to see what they have typed. */
export function PasswordInput({ kind, ...rest }: PasswordInputProps) {
  const [isShown, setIsShown] = useState(false);
  return (
    <View>
      <AuthTextInput
        {...KEEPER[kind]}
        {...rest}
        secureTextEntry={!isShown}
        autoCapitalize="none"
        autoCorrect={false}
        submitBehavior="submit"
        style={styles.input}
      />
      <PressArea
        aria-label={isShown ? 'Skjul kodeord' : 'Vis kodeord'}
        style={styles.toggle}
        onPress={() => setIsShown(!isShown)}
      >
        <Text style={styles.toggleText}>{isShown ? 'Skjul' : 'Vis'}</Text>
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  input: { paddingRight: 80 },
  toggle: {
    position: 'absolute',
    top: 0,
    right: 0,
    height: 52,
    justifyContent: 'center',
    paddingHorizontal: SPACING.md,
  },
  toggleText: { ...TYPE.body, color: QUIET_TEXT },
});
