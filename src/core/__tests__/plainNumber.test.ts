/*
 * Checks that `plainNumber` turns the decimal digits of many scripts into 0 to 9, and that
 * `contains` uses this for both the text and the search words.
 */
import { contains } from '../text/AppUtils';
import { plainNumber } from '../text/plainNumber';

// The Chakma and mathematical digits take two UTF-16 units each, so code that goes through single
// units would miss them.
test.each([
  ['Arabic', '٠١٢٣٤٥٦٧٨٩'],
  ['Persian', '۰۱۲۳۴۵۶۷۸۹'],
  ['Hindi', '०१२३४५६७८९'],
  ['Bengali', '০১২৩৪৫৬৭৮৯'],
  ['Thai', '๐๑๒๓๔๕๖๗๘๙'],
  ['full-width', '０１２３４５６７８９'],
  ['Chakma', '𑄶𑄷𑄸𑄹𑄺𑄻𑄼𑄽𑄾𑄿'],
  ['bold mathematical', '𝟎𝟏𝟐𝟑𝟒𝟓𝟔𝟕𝟖𝟗'],
  ['double-struck mathematical', '𝟘𝟙𝟚𝟛𝟜𝟝𝟞𝟟𝟠𝟡'],
])('%s digits become 0 to 9', (_script, digits) => {
  expect(plainNumber(digits)).toBe('0123456789');
});

test('an Arabic decimal sign becomes a point, and everything else stays', () => {
  // ½ and ² are numeric characters but not decimal digits, so they must stay.
  expect(plainNumber('-٣٫٥ kg, 7½ m² 🙂')).toBe('-3.5 kg, 7½ m² 🙂');
});

test('a search finds numbers in any script', () => {
  expect(contains('10,000 Reasons', '१०')).toBe(true);
  expect(contains('Psalm ٢٣', '23')).toBe(true);
  expect(contains('Psalm ٢٣', '24')).toBe(false);
});
