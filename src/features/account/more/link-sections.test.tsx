import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { User } from '@/data-access/user/user';
import { userStore } from '@/data-access/user/user-store';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import type { MoreRoutes } from '@/foundation/routes';
import { links } from '@/platform/links/links';
import { settings } from '@/settings';
import { setProp } from '@/state/entity-store';
import { SheetHost } from '@/ui/hosts/sheet-host/sheet-host';
import { LinkSections } from './link-sections';
import { MoreModals } from './more-modals';

/** The link to each screen. */
const LINKS: Record<Exclude<keyof MoreRoutes, 'More/index'>, string> = {
  MoreAboutApp: "Om app'en",
  MoreConsent: 'Email og notifikationer',
};
const SCREENS = Object.keys(LINKS) as (keyof typeof LINKS)[];

const Stack = createStackNavigator<MoreRoutes>();
const Nothing = () => null;

jest.spyOn(console, 'log').mockImplementation();
const openURL = jest.spyOn(links, 'openURL').mockResolvedValue(undefined);

beforeEach(() => {
  openURL.mockClear();
  userStore.update(setProp('user', { email: 'ida@mail.example' } as User));
  render(
    <SheetHost>
      <MoreModals />
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ animation: 'none' }}>
          <Stack.Screen name="More/index" component={LinkSections} />
          {SCREENS.map((name) => (
            <Stack.Screen key={name} name={name} component={Nothing} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </SheetHost>,
  );
});

it('leads to the pages of the web site that its links name, once people agree to leave', () => {
  const pages = {
    'Mine oplysninger': '/min-profil/mine-oplysninger',
    'Find en mægler': '/ejendomsmaegler',
    Markedsstatistik: '/markedsindeks',
    Nyheder: '/nyheder',
    Guides: '/guides',
    Privatlivspolitik: '/information/privatlivspolitik',
    'Kontakt Kalvora': '/information/kontakt-kalvora',
  };
  for (const name of Object.keys(pages)) {
    press('link', name);
    press('button', 'Annuller');
    press('link', name);
    press('button', 'Ok');
  }
  expect(openURL.mock.calls.flat()).toEqual(Object.values(pages).map((path) => settings.webOrigin + path));
});

it.each(SCREENS)('leads to the screen %s', (name) => {
  press('link', LINKS[name]);
  expect(navigationRef.getCurrentRoute()?.name).toBe(name);
});

function press(role: 'link' | 'button', name: string) {
  act(() => fireEvent.press(screen.getByRole(role, { name })));
}
