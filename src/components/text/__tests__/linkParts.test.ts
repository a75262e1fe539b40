/*
 * Checks `linkParts` with a table of texts and their expected addresses, and with a time limit for
 * huge words.
 */
import { linkParts } from '../linkParts';

test.each([
  ['See https://a.example/b?c=1.', ['https://a.example/b?c=1']],
  [
    '(www.choir.example), twice: WWW.choir.example',
    ['https://www.choir.example', 'https://WWW.choir.example'],
  ],
  ['choir.example/songs?a=1, e.g. at 7.30pm. Amen.Bring tea', ['https://choir.example/songs?a=1']],
  ['write to anna.berg@vellora.test!', ['mailto:anna.berg@vellora.test']],
  ['javascript:alert(1) data:text/html,x vellora://post file:///etc', []],
  ['me@home, @anna, a@b@c.example, http:// and www.', []],
])('the addresses in "%s"', (text, addresses) => {
  // The joined parts must give back the input, so that no character is lost or doubled where
  // closing punctuation is split from a link.
  const parts = linkParts(text);
  expect(parts.map((part) => part.text).join('')).toBe(text);
  // Parts without an address become an empty array, which `flatMap` drops.
  expect(parts.flatMap(({ address }) => address ?? [])).toEqual(addresses);
});

test('searching a very long word for links doesn’t take long', () => {
  const start = performance.now();
  for (const letters of ['a', '@', '.', 'a@', 'a.', ').']) linkParts(letters.repeat(200_000));
  expect(performance.now() - start).toBeLessThan(1000);
});
