import { Parser } from 'htmlparser2';

import { type TextRun, TextRuns } from './textRuns';

/** Splits HTML from the server into pieces of text, each with its style. */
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
