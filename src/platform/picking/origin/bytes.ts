/** A file that is read in parts, so that a large one doesn't fill the memory. */
export interface Bytes {
  size: number;
  /** Returns fewer bytes than asked for if the file ends before. */
  read: (at: number, length: number) => Promise<Uint8Array>;
}

/** New bytes for a place in a file. Nothing else in the file moves. */
export interface Change {
  at: number;
  bytes: Uint8Array<ArrayBuffer>;
}

/** How far `find` looks at once, and how many of the next bytes it shows then. */
const STRETCH = 64 * 1024;
const AHEAD = 16;
/** Large, because each call to the phone takes time, even for a few bytes. */
const PART = 4 * STRETCH + AHEAD;
/** Only a file that is damaged, or made to keep the app busy, needs more or longer steps. */
const MOST_STEPS = 10_000;
const LONGEST_STEP = 4 * 1024 * 1024;

/** Lets a file be read in small steps. */
export function inParts({ size, read }: Bytes): Bytes {
  let start = 0;
  let part: Uint8Array = new Uint8Array();
  let steps = 0;
  return {
    size,
    async read(at, length) {
      if (++steps > MOST_STEPS || length > LONGEST_STEP) throw new Error('Not a usual file');
      // A damaged file can name a place so far away that an iPhone would end the app.
      if (at >= size) return new Uint8Array();
      const end = Math.min(at + length, size);
      if (at < start || end > start + part.length) {
        part = await read(at, Math.max(length, PART));
        start = at;
      }
      return part.subarray(at - start, at - start + length);
    },
  };
}

/**
 * Finds the next place with this byte for which `isIt` is true. It can look at a few more bytes. Returns the
 * end of the file if there is none.
 */
export async function find(
  file: Bytes,
  from: number,
  byte: number,
  isIt: (part: Uint8Array, at: number) => boolean,
): Promise<number> {
  for (let start = from; start < file.size; start += STRETCH) {
    const part = await file.read(start, STRETCH + AHEAD);
    for (let at = part.indexOf(byte); at >= 0; at = part.indexOf(byte, at + 1)) {
      if (isIt(part, at)) return start + at;
    }
  }
  return file.size;
}

const ZEROS = new Uint8Array(64 * 1024);

export function* zeros(from: number, to: number): Generator<Change> {
  for (let at = from; at < to; at += ZEROS.length) yield { at, bytes: ZEROS.subarray(0, to - at) };
}

/** Each byte becomes one letter. */
export const textOf = (bytes: Uint8Array) =>
  Array.from(bytes, (byte) => String.fromCharCode(byte)).join('');

export const bytesOf = (text: string) => Uint8Array.from(text, (letter) => letter.charCodeAt(0));

export const viewOf = ({ buffer, byteOffset, length }: Uint8Array) =>
  new DataView(buffer, byteOffset, length);

/** Reads numbers of the given lengths, one after the other. */
export function numbersOf(bytes: Uint8Array) {
  let at = 0;
  return (length: number) => {
    if (at + length > bytes.length) throw new RangeError('The list is shorter than it says');
    let number = 0;
    for (const end = at + length; at < end; at++) number = number * 256 + bytes[at];
    return number;
  };
}
