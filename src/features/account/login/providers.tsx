import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { TextButton } from './text-button';
import { useProviderSignIn } from './use-provider-sign-in';

type ProvidersProps = { onSkip?: () => void };

export function Providers({ onSkip }: ProvidersProps) {
  const { handleGoogleLogin, handleAppleLogin, handleFacebookLogin } = useProviderSignIn();
  return (
    <View style={styles.list}>
      <ProviderButton name="Google" onPress={handleGoogleLogin} />
      <ProviderButton name="Apple" onPress={handleAppleLogin} />
      <ProviderButton name="Facebook" onPress={handleFacebookLogin} />
      {onSkip && <TextButton title="Spring over" style={styles.skip} onPress={onSkip} />}
    </View>
  );
}

type ProviderButtonProps = { name: 'Google' | 'Apple' | 'Facebook'; onPress: () => void };

function ProviderButton({ name, onPress }: ProviderButtonProps) {
  return (
    <PressArea style={styles.provider} onPress={onPress}>
      <Icon name={`SignIn_${name}`} />
      <Text style={styles.label}>Fortsæt med {name}</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  // On the smallest phones all of it has to be in sight, or nobody would know that this can be skipped.
  list: { gap: SPACING.xs },
  provider: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingHorizontal: SPACING.md,
    borderWidth: 1,
    borderColor: COLORS.border.lightGray,
    borderRadius: CORNERS.medium,
  },
  // The icon at the left doesn't push the text out of the middle.
  label: {
    ...TYPE.body,
    flex: 1,
    fontWeight: 'bold',
    color: COLORS.content.primary,
    textAlign: 'center',
    marginRight: SPACING.lg,
  },
  skip: { alignSelf: 'center' },
});
