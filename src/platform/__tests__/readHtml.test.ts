/*
 * Checks how HTML becomes runs of text: first the joined text with its line breaks, then the
 * format and link of each run.
 */
import { readHtml } from '../views/readHtml';

const textOf = (html: string) =>
  readHtml(html)
    .map(({ text }) => text)
    .join('');

// Line breaks in the source count as spaces, paragraphs are parted by an empty line, and a
// no-break space follows each bullet. Unclosed tags and stray signs don't lose text, but the
// content of scripts and styles is left out.
test.each([
  [
    '<h2>Good news</h2>\n<p>The choir\n  sings &amp; prays.</p><p>Come!</p>',
    'Good news\n\nThe choir sings & prays.\n\nCome!',
  ],
  ['One<br>Two<br><br>Three', 'One\nTwo\n\nThree'],
  ['<ul><li>Bread</li><li> Wine</li></ul>', '•\u00a0Bread\n•\u00a0Wine'],
  ['A <b>bold</b> <i>word</i>', 'A bold word'],
  ['1 < 2, not a tag & no entity', '1 < 2, not a tag & no entity'],
  ['<p>Left open <b>twice', 'Left open twice'],
  ['Hi<script>alert("no")</script><style>p{}</style><img src=x onerror=alert(1)>!', 'Hi!'],
  ['', ''],
])('the HTML %j is shown as %j', (html, text) => {
  expect(textOf(html)).toBe(text);
});

// A link that isn't a web address keeps its text and loses only its address.
test('words stay bold or italic, and only addresses of web pages become links', () => {
  const runs = readHtml(
    '<b>Read <i>this</i></b> <a href="https://a.test/b">here</a> <a href="javascript:x()">or not</a>',
  );
  expect(runs.map(({ text, bold, italic, address }) => [text, bold, italic, address])).toEqual([
    ['Read ', true, false, undefined],
    ['this', true, true, undefined],
    [' ', false, false, undefined],
    ['here', false, false, 'https://a.test/b'],
    [' ', false, false, undefined],
    ['or not', false, false, undefined],
  ]);
});
