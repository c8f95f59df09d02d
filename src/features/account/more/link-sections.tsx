import { useNavigation } from '@react-navigation/native';
import type { MoreRoutes } from '@/foundation/routes';
import { authQuery } from '@/services/mobile-auth/auth-query';
import { authService } from '@/services/mobile-auth/auth-service';
import { settings } from '@/settings';
import { useStored } from '@/state/use-stored';
import { type LinkItem, LinkSection } from '@/ui/ui-organisms/link-section/link-section';

const TOOLS = [
  { title: 'Find en mægler', url: webPage('/ejendomsmaegler') },
  { title: 'Markedsstatistik', url: webPage('/markedsindeks') },
  { title: 'Nyheder', url: webPage('/nyheder') },
  { title: 'Guides', url: webPage('/guides') },
];

/** Each screen behind the tab's first one. Without its link here it does not compile: nobody would find it. */
const SCREENS: Record<Exclude<keyof MoreRoutes, 'More/index'>, Pick<LinkItem, 'title' | 'icon'>> = {
  MoreConsent: { title: 'Email og notifikationer', icon: 'BellRinging' },
  MoreAboutApp: { title: "Om app'en" },
};

export function LinkSections() {
  const { navigate } = useNavigation();
  const linkTo = (screen: keyof typeof SCREENS) => ({ ...SCREENS[screen], onPress: () => navigate(screen) });
  const user = useStored(authQuery.user$);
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
            linkTo('MoreConsent'),
          ]}
          onOpenUrl={askToLeave}
        />
      )}
      <LinkSection title="Værktøjer" links={TOOLS} onOpenUrl={askToLeave} />
      <LinkSection
        title="Information"
        links={[
          { title: 'Privatlivspolitik', url: webPage('/information/privatlivspolitik') },
          linkTo('MoreAboutApp'),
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
