/** An emoji with everything that is drawn as a part of it, such as a skin colour or the members of a family. */
const EMOJI =
  /\p{RI}{2}|\p{Emoji}(?:\p{Emoji_Modifier}|\ufe0f|\u20e3|[\u{e0020}-\u{e007f}]|\u200d\p{Emoji})*/gu;

/** The beginning of a text. An emoji that lies across its end is left out. */
export function beginningOf(text: string, length: number): string {
  const emojis = [...text.matchAll(EMOJI)];
  const cut = emojis.find(({ index, 0: emoji }) => index < length && index + emoji.length > length);
  return text.slice(0, cut?.index ?? length);
}
