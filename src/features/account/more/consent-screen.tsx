import { usersService } from '@/data-access/user/users-service';
import { authQuery } from '@/services/mobile-auth/auth-query';
import { authService } from '@/services/mobile-auth/auth-service';
import { useObservable } from '@/state/use-observable';
import { MissingAnswer } from '@/ui/connected/missing-answer/missing-answer';
import { UserConsentForm } from '@/ui/ui-organisms/user-consent-form/user-consent-form';
import { MorePage } from './more-page';

/** What the user agrees to be told about. Each switch stays as it was until the backend has taken the change. */
export function ConsentScreen() {
  const [user] = useObservable(authQuery.user$);
  const [consent] = useObservable(authQuery.userConsent$);
  return (
    <MorePage title="Email og notifikationer">
      {consent && (
        <UserConsentForm
          title="Rediger samtykker"
          consents={[
            {
              label: 'Samtykke til at modtage nyt om mine gemte boliger',
              value: consent.favorites ?? false,
              onChange: (favorites) => authService.updateUserConsent({ favorites }),
            },
            {
              label: 'Samtykke til at modtage nyt om mine gemte søgninger',
              value: consent.searches ?? false,
              onChange: (searches) => authService.updateUserConsent({ searches }),
            },
          ]}
        />
      )}
      {user && !consent && (
        <MissingAnswer ask={fetchConsent} failedTitle="Vi kunne ikke hente dine samtykker" />
      )}
    </MorePage>
  );
}

const fetchConsent = () => usersService.getUser();
