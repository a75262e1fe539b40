/**
 * An emoji with everything that is drawn as a part of it, such as a skin colour or the members of a family, or
 * a letter that counts as two, such as 𝐆.
 */
const LONG =
  /\p{RI}{2}|\p{Emoji}(?:\p{Emoji_Modifier}|\ufe0f|\u20e3|[\u{e0020}-\u{e007f}]|\u200d\p{Emoji})*|[\u{10000}-\u{10ffff}]/gu;

/** The beginning of a text. An emoji or a letter that lies across its end is left out. */
export function beginningOf(text: string, length: number): string {
  const signs = [...text.matchAll(LONG)];
  const cut = signs.find(({ index, 0: sign }) => index < length && index + sign.length > length);
  return text.slice(0, cut?.index ?? length);
}
