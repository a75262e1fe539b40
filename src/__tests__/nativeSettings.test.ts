/*
 * Checks what a build for phones would get from the app's settings: the manifest, build numbers,
 * links and splash screen. The settings are loaded anew for each set of variables, while the
 * manifest comes from Expo's command line in a process of its own.
 */
import { execFileSync } from 'node:child_process';
import sharp from 'sharp';

const { env } = process;
afterEach(() => void (process.env = env));

/** The app's settings for phones, if it is built with these variables. */
async function appSettings(variables: Record<string, string>) {
  // Replaces the whole environment, so a BUILD_NUMBER set on this machine can't change the
  // results. `afterEach` puts the original object back.
  process.env = { NODE_ENV: 'test', ...variables };
  // Without this, a second import would return the settings made with the earlier variables.
  jest.resetModules();
  return (await import('../../app.config')).default;
}

/** The attributes of the app in Android's manifest, as a build generates it from app.config.ts. */
function androidApplication(): Record<string, string> {
  const command = ['node_modules/expo/bin/cli', 'config', '--type', 'introspect', '--json'];
  const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
  const output = execFileSync(process.execPath, command, { env, encoding: 'utf8', stdio: 'pipe' });
  const { android } = JSON.parse(output)._internal.modResults;
  return android.manifest.manifest.application[0].$;
}

// React Native mirrors an app in languages such as Arabic only if its manifest supports that.
test('Android lays out the app from left to right in every language', () => {
  expect(androidApplication()).toMatchObject({
    'android:supportsRtl': 'false',
    'tools:replace': 'android:supportsRtl',
  });
});

test('the stores get the build number of the environment, and a wrong one ends the build', async () => {
  const numbers = async (BUILD_NUMBER: string) => {
    const { android, ios } = await appSettings({ BUILD_NUMBER });
    return [android?.versionCode, ios?.buildNumber];
  };
  expect(await numbers('')).toEqual([1, '1']);
  expect(await numbers('12')).toEqual([12, '12']);
  // The last one consists of digits only, but exceeds 2100000000, the highest version code that
  // Google Play accepts.
  for (const wrong of ['abc', '0', '1.2', '202701031530']) {
    await expect(numbers(wrong)).rejects.toThrow(`BUILD_NUMBER is "${wrong}"`);
  }
});

test('Android phones open shared links in the app, with or without a "/" at the end of the settings', async () => {
  const opened = async (variables: Record<string, string>) => {
    const { android } = await appSettings(variables);
    return android?.intentFilters?.flatMap(({ data }) => data);
  };
  // The host has no port, although the server root below has one.
  const page = { scheme: 'https', host: 'api.example.org', pathPrefix: '/v1/activity-link' };
  for (const end of ['', '/']) {
    const EXPO_PUBLIC_SERVER_ROOT = `https://api.example.org:444/v1${end}`;
    const EXPO_PUBLIC_SHORT_LINK_DOMAIN = `https://go.example.org${end}`;
    expect(await opened({ EXPO_PUBLIC_SERVER_ROOT, EXPO_PUBLIC_SHORT_LINK_DOMAIN })).toEqual([
      { scheme: 'https', host: 'go.example.org', pathPrefix: '/' },
      page,
    ]);
    // Without a domain for short links, they are expected under the server root, where `servePage`
    // answers paths that begin with "l/".
    expect(await opened({ EXPO_PUBLIC_SERVER_ROOT })).toEqual([
      { ...page, pathPrefix: '/v1/l/' },
      page,
    ]);
  }
});

test('the whole logo is inside the circle that Android cuts out of the splash screen', async () => {
  const { plugins } = await appSettings({});
  const [, { image, imageWidth }] = plugins!.find(([name]) => name === 'expo-splash-screen') as [
    string,
    { image: string; imageWidth: number },
  ];
  const { data, info } = await sharp(image)
    .extractChannel('alpha')
    .raw()
    .toBuffer({ resolveWithObject: true });
  // Pixels count from 0, so the middle of 101 pixels is 50. It serves for x and y, which supposes
  // a square image.
  const middle = (info.width - 1) / 2;
  let radius = 0;
  data.forEach((alpha, i) => {
    // There is one byte for each pixel, row by row: at a width of 100, index 250 is x 50, y 2.
    const [x, y] = [i % info.width, Math.floor(i / info.width)];
    // Even a faint pixel counts. The radius is in pixels of the image and is scaled below: 400 in
    // an image 1000 wide, shown at 200, gives a diameter of 160.
    if (alpha > 0) radius = Math.max(radius, Math.hypot(x - middle, y - middle));
  });
  // The circle has a diameter of 192.
  expect((2 * radius * imageWidth) / info.width).toBeLessThan(192);
});
