import {
  type ColorValue,
  type KeyboardTypeOptions,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { TextInput } from '@/ui/ui-atoms/text-input/text-input';
import { TOUCH_TARGET } from '@/ui-assets/spacing';
import { colors } from '../../tokens/colors';
import { fontSizes, iconSizes, rounded, spacings } from '../../tokens/sizes';
import { useHeld } from '../../tokens/use-held';
import { MobileUiText } from '../mobile-ui-text/mobile-ui-text';
import { Pressable } from '../pressable/pressable';
import { RoundedIconButton } from '../rounded-icon-button/rounded-icon-button';

export type InputFieldProps = {
  /** What is typed here. The placeholder says it unless this is given. */
  'aria-label'?: string;
  value?: string;
  placeHolder?: string;
  keyboardType?: KeyboardTypeOptions;
  secureTextEntry?: boolean;
  autoFocus?: boolean;
  rightText?: string;
  onPressRightText?: () => void;
  /** Offers to empty the field. */
  canDelete?: boolean;
  notAccepted?: boolean;
  notAcceptedText?: string;
  notAcceptedPress?: () => void;
  /** Keeps no room for a text below the field. */
  noBonusHeight?: boolean;
  backgroundColor?: ColorValue;
  containerStyle?: StyleProp<ViewStyle>;
  onChangeValue?: (value: string) => void;
  onFinishEditing?: (value: string) => void;
};

export function InputField({
  'aria-label': label,
  value = '',
  placeHolder,
  keyboardType,
  secureTextEntry,
  autoFocus,
  rightText,
  onPressRightText,
  canDelete = false,
  notAccepted = false,
  notAcceptedText,
  notAcceptedPress,
  noBonusHeight = false,
  backgroundColor,
  containerStyle,
  onChangeValue,
  onFinishEditing,
}: InputFieldProps) {
  const [text, setText] = useHeld(value);
  const change = (next: string) => {
    setText(next);
    onChangeValue?.(next);
  };
  return (
    <View style={styles.column}>
      <View
        style={[
          styles.row,
          notAccepted && styles.refused,
          !!backgroundColor && { backgroundColor },
          containerStyle,
        ]}
      >
        <TextInput
          aria-label={label ?? placeHolder}
          value={text}
          placeholder={placeHolder}
          keyboardType={keyboardType}
          secureTextEntry={secureTextEntry}
          autoFocus={autoFocus}
          autoCapitalize="none"
          allowFontScaling={false}
          style={styles.input}
          onChangeText={change}
          onBlur={() => onFinishEditing?.(text)}
        />
        {rightText && (
          <Pressable style={styles.rightText} onPress={onPressRightText}>
            <MobileUiText type="small">{rightText}</MobileUiText>
          </Pressable>
        )}
        {canDelete && text !== '' && (
          <RoundedIconButton
            aria-label="Ryd feltet"
            icon="close"
            size={iconSizes.small}
            backgroundColor={colors.grays[200]}
            iconColor={colors.white}
            onPress={() => change('')}
          />
        )}
      </View>
      {!noBonusHeight && (
        <View style={styles.below}>
          {notAccepted && (
            <MobileUiText
              type="small"
              bold
              color={colors.red}
              textStyle={[styles.reason, notAcceptedPress && styles.link]}
              onPress={notAcceptedPress}
            >
              {notAcceptedText}
            </MobileUiText>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignSelf: 'stretch' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: TOUCH_TARGET,
    paddingHorizontal: spacings.mini,
    borderWidth: 1,
    borderColor: colors.grays[300],
    borderRadius: rounded.base,
  },
  refused: { borderColor: colors.red },
  input: { flex: 1, minWidth: 0, minHeight: TOUCH_TARGET, fontSize: fontSizes.normal },
  rightText: { justifyContent: 'center', minHeight: TOUCH_TARGET, paddingHorizontal: spacings.mini },
  below: { minHeight: spacings.small },
  reason: { paddingTop: spacings.micro },
  link: { textDecorationLine: 'underline' },
});
