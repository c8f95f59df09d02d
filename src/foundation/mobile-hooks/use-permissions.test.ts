import { installAlert } from '@/platform/alert/alert';
import { installPermissions, type PermissionStatus } from '@/platform/permissions/permissions';
import { checkLocationPermissions } from './use-permissions';

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
});

it.each([
  ['granted', 'denied', 'granted'],
  ['denied', 'granted', 'granted'],
  ['denied', 'denied', 'dismissed'],
  ['denied', 'blocked', 'dismissed'],
  ['unavailable', 'unavailable', 'dismissed'],
] as const)('held "%s", asked "%s": ends as %s', async (held, answer, end) => {
  installPermissions({ check: async () => held, request: async () => answer });
  expect(await endings()).toEqual([end]);
});

it('ends as dismissed when the device cannot tell', async () => {
  installPermissions({
    check: () => Promise.reject(new Error('no location')),
    request: async (): Promise<PermissionStatus> => 'granted',
  });
  expect(await endings()).toEqual(['dismissed']);
});

it.each(['Gå til indsillinger', 'Ikke nu', 'outside'])(
  'ends as dismissed after the dialog about a blocked location: %s',
  async (pressed) => {
    installPermissions({ check: async () => 'blocked', request: async () => 'blocked' });
    installAlert((_title, _message, buttons = [], options = {}) => {
      if (pressed === 'outside') options.onDismiss?.();
      else buttons.find(({ text }) => text === pressed)?.onPress?.();
    });
    expect(await endings()).toEqual(['dismissed']);
  },
);

async function endings() {
  const ends: string[] = [];
  await checkLocationPermissions(
    () => ends.push('granted'),
    () => ends.push('dismissed'),
  );
  return ends;
}
