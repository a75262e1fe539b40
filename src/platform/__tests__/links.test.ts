/*
 * Records every address that reaches the system, which is `window.open` in a browser and
 * `Linking.openURL` on phones. Both are replaced before each test, so nothing really opens.
 */
import { Linking, Platform } from 'react-native';

import { openAddress, openMap } from '../files/links';

const opened: unknown[] = [];

beforeEach(() => {
  // Emptied in place, since the mocks and the tests share this array.
  opened.length = 0;
  const open = (url: unknown) => {
    opened.push(url);
    return null;
  };
  if (Platform.OS === 'web') jest.spyOn(window, 'open').mockImplementation(open);
  else jest.spyOn(Linking, 'openURL').mockImplementation(async (url) => void open(url));
});

test.each(['https://vellora.test/a?b=1', 'HTTP://vellora.test'])('opens %s', async (url) => {
  await openAddress(url);
  // The address must arrive exactly as given, even with its scheme in capitals.
  expect(opened).toEqual([url]);
});

test.each([
  'javascript:alert(1)',
  ' https://vellora.test',
  'java\nscript:alert(1)',
  'data:text/html,<script>',
  'file:///data/secret',
  'intent://scan/#Intent;end',
  'vellora.test',
])('refuses %j', async (url) => {
  await expect(openAddress(url)).rejects.toThrow();
  // An error alone isn't enough: nothing may have been opened before it.
  expect(opened).toEqual([]);
});

test('a point on the map opens in the map app of a phone, and can’t be opened in a browser', async () => {
  const shown = openMap({ latitude: 1.5, longitude: -2 });
  if (Platform.OS === 'web') await expect(shown).rejects.toThrow();
  else await shown;
  const android = 'geo:1.5,-2?center=1.5,-2&q=1.5,-2&z=16';
  const addresses = { ios: ['maps:1.5,-2'], android: [android], web: [] as string[] };
  // For a browser, the list must stay empty.
  expect(opened).toEqual(addresses[Platform.OS as keyof typeof addresses]);
});
