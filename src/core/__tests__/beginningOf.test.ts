/*
 * Checks that cutting a text to a number of UTF-16 units never splits a visible character: one
 * that doesn't fit is left out whole, so the result may be shorter than asked.
 */
import { beginningOf } from '../text/beginningOf';

test.each([
  ['a simple emoji', '🙏'],
  ['a skin colour', '🙏🏽'],
  ['a family', '👨‍👩‍👧‍👦'],
  ['a heart in colour', '❤️'],
  ['a flag', '🇮🇳'],
  ['the flag of a part of a country', '🏴󠁧󠁢󠁳󠁣󠁴󠁿'],
  ['a digit in a frame', '1️⃣'],
])('%s is never cut', (_what, emoji) => {
  const text = `a${emoji}b`;
  // For '🙏', which has two units, lengths 1 and 2 give 'a', and 3 gives both.
  for (let length = 1; length <= emoji.length; length++)
    expect(beginningOf(text, length)).toBe('a');
  expect(beginningOf(text, emoji.length + 1)).toBe(`a${emoji}`);
});

test.each([
  ['Praise the Lord', 8, 'Praise t'],
  ['2024', 2, '20'],
  ['नमस्ते', 3, 'नमस'],
  ['🙏🙏🙏', 5, '🙏🙏'],
  ['🇮🇳🇰🇪', 5, '🇮🇳'],
  ['𝐆𝐨𝐝 is good', 3, '𝐆'],
])('the beginning of "%s" with %i letters is "%s"', (text, length, beginning) => {
  expect(beginningOf(text, length)).toBe(beginning);
});
