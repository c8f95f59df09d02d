import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { MobileUiText } from '@/legacy-ui/atoms/mobile-ui-text/mobile-ui-text';
import { Pressable } from '@/legacy-ui/atoms/pressable/pressable';
import { colors } from '@/legacy-ui/tokens/colors';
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
