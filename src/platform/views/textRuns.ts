interface Look {
  bold: boolean;
  italic: boolean;
  underlined: boolean;
  /** The address of a web page, if the text is a link. */
  address?: string;
}

/** A piece of text in one style. */
export interface TextRun extends Look {
  text: string;
}

interface Tag extends Look {
  name: string;
  unseen: boolean;
}

const NONE: Tag = { name: '', unseen: false, bold: false, italic: false, underlined: false };

const BOLD = /^(b|strong|h[1-6])$/;
const ITALIC = /^(i|em)$/;
const PARAGRAPH = /^(p|h[1-6]|ul|ol|blockquote|table)$/;
const LINE = /^(div|li|tr|section|article)$/;
const UNSEEN = /^(script|style|head|template|textarea|iframe|object|svg|noscript)$/;

/** Collects the text of an HTML document while a parser reads it. Unknown tags are ignored. */
export class TextRuns {
  readonly runs: TextRun[] = [];
  readonly #open = [NONE];
  /** The number of line breaks before the next word. */
  #breaks = 0;

  opens(name: string, href = '') {
    const around = this.#open[this.#open.length - 1];
    this.#open.push({
      name,
      unseen: around.unseen || UNSEEN.test(name),
      bold: around.bold || BOLD.test(name),
      italic: around.italic || ITALIC.test(name),
      underlined: around.underlined || name === 'u',
      address: /^https?:\/\/[^/]/i.test(href) ? href : around.address,
    });
    if (name === 'br') this.#breaks = Math.min(this.#breaks + 1, 2);
    else this.#breakAt(name);
    if (name === 'li') this.#add('•\u00a0');
  }

  closes() {
    this.#breakAt(this.#open.pop()?.name ?? '');
  }

  text(given: string) {
    const text = given.replace(/[ \t\r\n]+/g, ' ');
    const before = this.runs.at(-1)?.text ?? ' ';
    const follows = this.#breaks === 0 && !before.endsWith(' ') && !before.endsWith('\u00a0');
    const shown = follows ? text : text.replace(/^ /, '');
    if (shown) this.#add(shown);
  }

  #breakAt(name: string) {
    if (PARAGRAPH.test(name)) this.#breaks = 2;
    else if (LINE.test(name)) this.#breaks = Math.max(this.#breaks, 1);
  }

  #add(words: string) {
    const { name, unseen, ...look } = this.#open[this.#open.length - 1];
    if (unseen) return;
    const breaks = this.runs.length > 0 ? '\n'.repeat(this.#breaks) : '';
    this.#breaks = 0;
    this.runs.push({ text: breaks + words, ...look });
  }
}
