import { useNavigation } from '@react-navigation/native';
import { TextLink } from '@/ui/ui-atoms/text-link/text-link';
import { ErrorPage } from './error-page';

/** Takes the place of one screen that can't be drawn. The rest of the app goes on. */
export function FailedScreen({ onTryAgain }: { onTryAgain: () => void }) {
  const navigation = useNavigation();
  return (
    <ErrorPage onTryAgain={onTryAgain}>
      {navigation.canGoBack() && <TextLink onPress={navigation.goBack}>Tilbage</TextLink>}
    </ErrorPage>
  );
}
