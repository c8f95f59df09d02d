import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/ui-atoms/button/button';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { Text } from '@/ui/ui-atoms/text/text';
import { SPACING } from '@/ui-assets/spacing';
import { LOGIN_TEXT } from './login-text';
import { TextButton } from './text-button';

export function Login() {
  const navigation = useNavigation();
  return (
    <View>
      <Heading level={1} style={[LOGIN_TEXT.title, styles.title]}>
        Velkommen, lad os komme i gang
      </Heading>
      <Text style={[LOGIN_TEXT.body, styles.lead]}>Log ind eller opret en profil</Text>
      <Button variant="secondary" fullWidth onPress={() => navigation.navigate('LoginSignIn')}>
        Log ind med email
      </Button>
      <View style={styles.signUp}>
        <Text style={LOGIN_TEXT.body}>Har du ikke en profil? </Text>
        <TextButton title="Opret profil" onPress={() => navigation.navigate('LoginSignUp')} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Breaks into two lines of about the same length on every phone.
  title: { maxWidth: 280 },
  lead: { marginTop: SPACING.xs, marginBottom: SPACING.md },
  signUp: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: SPACING.xs,
  },
});
