import { useNavigation } from '@react-navigation/native';
import { usersService } from '@/data-access/user/users-service';
import { authQuery } from '@/services/mobile-auth/auth-query';
import { authService } from '@/services/mobile-auth/auth-service';
import { useStored } from '@/state/use-stored';
import { MissingAnswer } from '@/ui/connected/missing-answer/missing-answer';
import { OnceUserIsKnown } from '@/ui/connected/missing-answer/once-user-is-known';
import { Button } from '@/ui/ui-atoms/button/button';
import { UserConsentForm } from '@/ui/ui-organisms/user-consent-form/user-consent-form';
import { MorePage } from './more-page';
import { SilentSearches } from './silent-searches';

/** What the user agrees to be told about. Each switch stays as it was until the backend has taken the change. */
export function ConsentScreen() {
  const { navigate } = useNavigation();
  const user = useStored(authQuery.user$);
  const consent = useStored(authQuery.userConsent$);
  const changes = useStored(authQuery.consentsUnderWay$);
  return (
    <MorePage title="Email og notifikationer">
      {consent && (
        <UserConsentForm
          title="Rediger samtykker"
          consents={[
            {
              label: 'Samtykke til at modtage nyt om mine gemte boliger',
              value: consent.favorites ?? false,
              isUnderWay: changes.some(({ favorites }) => favorites !== undefined),
              onChange: (favorites) => authService.updateUserConsent({ favorites }),
            },
            {
              label: 'Samtykke til at modtage nyt om mine gemte søgninger',
              value: consent.searches ?? false,
              isUnderWay: changes.some(({ searches }) => searches !== undefined),
              onChange: (searches) => authService.updateUserConsent({ searches }),
            },
          ]}
        />
      )}
      {consent?.searches && <SilentSearches />}
      {user && !consent && (
        <MissingAnswer ask={fetchConsent} failedTitle="Vi kunne ikke hente dine samtykker" />
      )}
      {!user && (
        // The session may run out while people are here.
        <OnceUserIsKnown>
          <Button variant="primary" fullWidth onPress={() => navigate('Login')}>
            Log ind
          </Button>
        </OnceUserIsKnown>
      )}
    </MorePage>
  );
}

const fetchConsent = () => usersService.getUser();
