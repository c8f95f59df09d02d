const environment = process.env;

afterEach(() => {
  process.env = environment;
  jest.resetModules();
});

function readSettings(origin: string, variables: Record<string, string>) {
  process.env = { ...environment, ...variables };
  const path = './platform/bundle-origin/bundle-origin';
  jest
    .requireActual<typeof import('./platform/bundle-origin/bundle-origin')>(path)
    .installBundleOrigin(origin);
  return jest.requireActual<typeof import('./settings')>('./settings').settings;
}

it.each([
  [
    'beside the bundler, where a phone finds it too',
    'http://192.168.1.5:8081',
    'development',
    'http://192.168.1.5:8787',
  ],
  ['where the finished build came from', 'http://localhost:8790', 'production', 'http://localhost:8790'],
  ['on this machine, for an app that came from nowhere', '', 'development', 'http://localhost:8787'],
])('looks for the sample backend %s', (_, origin, NODE_ENV, address) => {
  const settings = readSettings(origin, { NODE_ENV });
  expect(settings.apiBasePath).toBe(address);
  expect(settings.travelTimesUrl).toBe(`${address}/travel-times`);
});

it('gives a build for the real backend no stand-ins', () => {
  const settings = readSettings('http://localhost:8081', {
    EXPO_PUBLIC_API_BASE_PATH: 'https://api.example/',
    EXPO_PUBLIC_USER_POOL_ID: 'eu-north-1_Real00001',
  });
  expect(settings).toMatchObject({
    apiBasePath: 'https://api.example',
    userPoolEndpoint: '',
    travelTimesUrl: '',
    pushEventsUrl: '',
  });
});
