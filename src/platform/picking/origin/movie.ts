import { type Box, boxesIn, emptied } from './boxes';
import type { Bytes, Change } from './bytes';
import { itemOrigin } from './items';
import { tracksOrigin } from './tracks';

/** The boxes that players need. Camera apps add others, and these can also contain the place. */
const NEEDED = /^(ftyp|styp|pdin|moov|moof|mdat|idat|imda|mfra|sidx|ssix|emsg|prft|meta)$/;

export async function* movieOrigin(file: Bytes): AsyncGenerator<Change> {
  const found = new Set<string>();
  for await (const box of boxesIn(file, 0, file.size)) {
    found.add(box.type);
    // In a damaged file, what seems to be the last box can contain the film itself.
    const isComplete = found.has('mdat') && (found.has('moov') || found.has('meta'));
    if (box.type === 'moov') {
      yield* textsAbout(file, box);
      yield* tracksOrigin(file, box);
    } else if (box.type === 'meta') yield* itemOrigin(file, box);
    else if (!NEEDED.test(box.type) && (isComplete || box.end < file.size)) yield* emptied(box);
  }
}

/** Boxes with texts about the movie or about one of its tracks. A track's `uuid` is for films in 360°. */
const TEXTS: Record<string, RegExp> = { moov: /^(udta|meta|uuid)$/, trak: /^(udta|meta)$/ };

async function* textsAbout(file: Bytes, { type, content, end }: Box): AsyncGenerator<Change> {
  for await (const box of boxesIn(file, content, end)) {
    if (box.type === 'trak') yield* textsAbout(file, box);
    else if (box.isWhole && TEXTS[type].test(box.type)) yield* emptied(box);
  }
}
