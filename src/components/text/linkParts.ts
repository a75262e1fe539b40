export interface TextPart {
  text: string;
  /** The address to open, if the part is a link. */
  address?: string;
}

const CLOSING = new Set('.,;:!?)]}"\'');

/**
 * A web address without "https://". A capital letter after the last dot doesn't count: there, a space is
 * missing between two sentences.
 */
const BARE_ADDRESS = /^(?:[\w-]+\.)+[a-z]{2,}(?:[/?#].*)?$/;

/** The address that opens for a word, if the word is a web or email address. */
function addressOf(word: string): string | undefined {
  if (/^https?:\/\/[^/]/i.test(word)) return word;
  if (BARE_ADDRESS.test(word)) return `https://${word}`;
  const [name, host, ...more] = word.split('@');
  const isMail = name && more.length === 0 && /^[a-z\d-][a-z\d.-]*\.[a-z]+$/i.test(host ?? '');
  return isMail ? `mailto:${word}` : undefined;
}

/** Splits a text into links and the texts between them. */
export function linkParts(text: string): TextPart[] {
  const parts: TextPart[] = [];
  const add = (part: TextPart) => {
    const last = parts.at(-1);
    if (last && !last.address && !part.address) last.text += part.text;
    else if (part.text) parts.push(part);
  };
  for (const word of text.split(/(\s+)/)) {
    let end = word.length;
    while (end > 0 && CLOSING.has(word[end - 1])) end -= 1;
    const start = word.startsWith('(') ? 1 : 0;
    const address = addressOf(word.slice(start, end));
    if (address) {
      add({ text: word.slice(0, start) });
      add({ text: word.slice(start, end), address });
      add({ text: word.slice(end) });
    } else {
      add({ text: word });
    }
  }
  return parts;
}
