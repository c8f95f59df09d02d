import { useNavigation } from '@react-navigation/native';
import { authQuery } from '@/services/mobile-auth/auth-query';
import { authService } from '@/services/mobile-auth/auth-service';
import { settings } from '@/settings';
import { useObservable } from '@/state/use-observable';
import { LinkSection } from '@/ui/ui-organisms/link-section/link-section';

const TOOLS = [
  { title: 'Find en mægler', url: webPage('/ejendomsmaegler') },
  { title: 'Markedsstatistik', url: webPage('/markedsindeks') },
  { title: 'Nyheder', url: webPage('/nyheder') },
  { title: 'Guides', url: webPage('/guides') },
];

export function LinkSections() {
  const { navigate } = useNavigation();
  const [user] = useObservable(authQuery.user$);
  return (
    <>
      {user && (
        <LinkSection
          title="Min Profil"
          links={[
            {
              title: 'Mine oplysninger',
              icon: 'MyInformation',
              url: webPage('/min-profil/mine-oplysninger'),
            },
            {
              title: 'Email og notifikationer',
              icon: 'BellRinging',
              onPress: () => navigate('MoreConsent'),
            },
          ]}
          onOpenUrl={askToLeave}
        />
      )}
      <LinkSection title="Værktøjer" links={TOOLS} onOpenUrl={askToLeave} />
      <LinkSection
        title="Information"
        links={[
          { title: 'Privatlivspolitik', url: webPage('/information/privatlivspolitik') },
          { title: "Om app'en", onPress: () => navigate('MoreAboutApp') },
          { title: 'Kontakt Kalvora', url: webPage('/information/kontakt-kalvora') },
        ]}
        onOpenUrl={askToLeave}
      />
    </>
  );
}

function webPage(path: string) {
  return settings.webOrigin + path;
}

function askToLeave(url: string) {
  authService.setShowExternalLinkModal(url);
}
