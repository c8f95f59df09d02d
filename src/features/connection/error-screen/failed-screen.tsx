import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { colors } from '@/ui/mobile-ui/colors';
import { MobileUiText } from '@/ui/mobile-ui/mobile-ui-text/mobile-ui-text';
import { Pressable } from '@/ui/mobile-ui/pressable/pressable';
import { TOUCH_TARGET } from '@/ui-assets/spacing';
import { ErrorPage } from './error-page';

/** Takes the place of one screen that can't be drawn. The rest of the app goes on. */
export function FailedScreen({ onTryAgain }: { onTryAgain: () => void }) {
  const navigation = useNavigation();
  return (
    <ErrorPage onTryAgain={onTryAgain}>
      {navigation.canGoBack() && (
        <Pressable style={styles.link} onPress={navigation.goBack}>
          <MobileUiText color={colors.red}>Tilbage</MobileUiText>
        </Pressable>
      )}
    </ErrorPage>
  );
}

const styles = StyleSheet.create({
  link: { justifyContent: 'center', minHeight: TOUCH_TARGET },
});
