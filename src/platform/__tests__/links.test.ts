import { Linking, Platform } from 'react-native';

import { openAddress } from '../links';

const opened: unknown[] = [];

beforeEach(() => {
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
  expect(opened).toEqual([]);
});
