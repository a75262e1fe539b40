import { type TextRun, TextRuns } from './textRuns';

/** The parsed document is never part of the page, so nothing in it is loaded or run. */
export function readHtml(html: string): TextRun[] {
  const words = new TextRuns();
  const walk = (node: Node) => {
    if (node.nodeType === Node.TEXT_NODE) words.text(node.textContent ?? '');
    if (!(node instanceof Element)) return;
    words.opens(node.localName, node.getAttribute('href') ?? undefined);
    node.childNodes.forEach(walk);
    words.closes();
  };
  walk(new DOMParser().parseFromString(html, 'text/html').body);
  return words.runs;
}
