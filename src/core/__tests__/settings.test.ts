/**
 * Checks how the connection settings are derived from environment variables. Each case puts a
 * fresh set of variables in place and imports the settings module again, so that its code runs
 * anew with them, and the hook puts the real environment back afterwards.
 */
const { env } = process;
afterEach(() => void (process.env = env));

/** The settings of an app that is built with these variables. */
async function settingsOf(variables: Record<string, string>) {
  // The variables of the machine are not merged in, so a developer's own configuration can't
  // change the results.
  process.env = { NODE_ENV: 'test', ...variables };
  jest.resetModules();
  return (await import('../connection/settings')).settings;
}

test('addresses can be written with or without a "/" at their end', async () => {
  const roots = (end: string) =>
    settingsOf({
      EXPO_PUBLIC_SERVER_ROOT: `https://api.example.org/v1${end}`,
      EXPO_PUBLIC_SOCKET_ROOT: `https://chat.example.org${end}`,
      EXPO_PUBLIC_PLACES_ROOT: `https://places.example.org${end}`,
      EXPO_PUBLIC_MAP_SITE: `https://map.example.org${end}`,
    });
  // The root of the socket is the one address that ends without a "/"; the other three get one if
  // it is missing and keep a single one if it is there.
  const expected = {
    serverRoot: 'https://api.example.org/v1/',
    socketRoot: 'https://chat.example.org',
    placesRoot: 'https://places.example.org/',
    mapSite: 'https://map.example.org/',
  };
  expect(await roots('')).toMatchObject(expected);
  expect(await roots('/')).toMatchObject(expected);
});

test('chats, places, maps and short links are on the server, if nothing else is set', async () => {
  // The socket takes the host of the server but its own port, so 444 becomes 4543, while the other
  // addresses keep 444.
  expect(await settingsOf({ EXPO_PUBLIC_SERVER_ROOT: 'https://example.org:444' })).toMatchObject({
    serverRoot: 'https://example.org:444/',
    socketRoot: 'https://example.org:4543',
    placesRoot: 'https://example.org:444/',
    mapSite: 'https://example.org:444/',
    mapTiles: 'https://example.org:444/tiles/{z}/{x}/{y}.png',
    shortLinkService: 'https://example.org:444/shortLinks',
    shortLinkDomain: 'https://example.org:444/l',
  });
});

test('an empty variable counts as missing, except that of the short links', async () => {
  const names = [
    'SERVER_ROOT',
    'SOCKET_ROOT',
    'PLACES_ROOT',
    'PLACES_KEY',
    'MAP_SITE',
    'MAP_TILES',
    'MAP_CREDIT',
    'APP_TOKEN',
    'SHORT_LINK_SERVICE',
    'SHORT_LINK_DOMAIN',
    'PACKAGE_ID',
    'STORE_LISTING',
    'BUILD_TYPE',
  ];
  const empty = Object.fromEntries(names.map((name) => [`EXPO_PUBLIC_${name}`, '']));
  // Each call loads its own copy of the module, so the two results can be compared. Here '' stays
  // '' for `shortLinkService` instead of falling back to the address on the server.
  expect(await settingsOf(empty)).toEqual({ ...(await settingsOf({})), shortLinkService: '' });
});
