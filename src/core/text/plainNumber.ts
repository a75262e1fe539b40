const isDigit = (code: number) => /\p{Nd}/u.test(String.fromCodePoint(code));

function plainDigit(digit: string): string {
  // In Unicode, the digits of a script follow each other. A few scripts have several sets of them.
  const code = digit.codePointAt(0)!;
  let before = 0;
  while (isDigit(code - before - 1)) before += 1;
  return String(before % 10);
}

/**
 * Writes numbers with the digits 0 to 9 and a decimal point. In some languages, phones type digits of
 * another script, such as Arabic or Hindi ones.
 */
export const plainNumber = (text: string) =>
  text.replace(/(?!\d)\p{Nd}/gu, plainDigit).replace(/\u066b/g, '.');
