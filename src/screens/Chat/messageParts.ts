import { linkParts, type TextPart } from '@/components/text/linkParts';

/** A phone number: at least seven digits that begin with + or 0, or ten digits. */
const NUMBER = /(?<![\w.+-])((?:\+|0)\d(?:[ ()/-]{0,2}\d){5,13}|\d{10})(?![\w-]|\.\d)/;

function withNumbers(text: string): TextPart[] {
  return text.split(NUMBER).map((part, index) =>
    // Every second part is what the pattern has found.
    index % 2 ? { text: part, address: `sms:${part.replace(/[^+\d]/g, '')}` } : { text: part },
  );
}

/** Splits a text into its links, its phone numbers and the texts between them. */
export const messageParts = (text: string) =>
  linkParts(text)
    .flatMap((part) => (part.address ? part : withNumbers(part.text)))
    .filter((part) => part.text !== '');
