import { type Bytes, bytesOf, type Change, textOf, viewOf, zeros } from './bytes';

/** Videos, and the pictures of an iPhone, consist of boxes. A box can contain others. */
export interface Box {
  type: string;
  start: number;
  /** Where the content begins. */
  content: number;
  end: number;
  /** False if the size is wrong. Then `end` is where the outer box ends. */
  isWhole: boolean;
}

export async function* boxesIn(file: Bytes, from: number, to: number): AsyncGenerator<Box> {
  let isWhole = true;
  for (let start = from; isWhole && start + 8 <= to;) {
    const header = await file.read(start, 16);
    const type = textOf(header.subarray(4, 8));
    const view = viewOf(header);
    let size = view.getUint32(0);
    let content = start + 8;
    if (size === 1) {
      size = view.getUint32(8) * 2 ** 32 + view.getUint32(12);
      content = start + 16;
    }
    // The last box may leave out its size.
    const end = size === 0 ? to : start + size;
    isWhole = end >= content && end <= to;
    yield { type, start, content, end: isWhole ? end : to, isWhole };
    start = end;
  }
}

/** Turns a box into free space. */
export function* emptied({ start, content, end, isWhole }: Box): Generator<Change> {
  if (!isWhole) yield* zeros(start, start + 4);
  yield { at: start + 4, bytes: bytesOf('free') };
  yield* zeros(content, end);
}
