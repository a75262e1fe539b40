import { Parser } from 'htmlparser2';

import { type TextRun, TextRuns } from './textRuns';

/** The words of a page from the server, with what is known of their look. */
export function readHtml(html: string): TextRun[] {
  const words = new TextRuns();
  const parser = new Parser({
    onopentag: (name, { href }) => words.opens(name, href),
    ontext: (text) => words.text(text),
    onclosetag: () => words.closes(),
  });
  parser.end(html);
  return words.runs;
}
