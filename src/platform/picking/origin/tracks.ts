import { type Box, boxesIn, emptied } from './boxes';
import { type Bytes, type Change, numbersOf, textOf, zeros } from './bytes';

/**
 * Action cameras and drones add a track of one of these types. It tells where they were at each moment, or
 * their serial number.
 */
const PLACES = /^(gpmd|fdsc|djmd|dbgi|camm|rtmd|priv)$/;
/** Older drones and dashboard cameras write it into the subtitles. */
const SUBTITLES = /^(text|tx3g)$/;
const TELLS_PLACE = /GPS ?\(|RMC,|\blat(itude)? ?:/i;

/** Removes these tracks, and overwrites their data, which is between the pictures and the sounds. */
export async function* tracksOrigin(file: Bytes, movie: Box): AsyncGenerator<Change> {
  for await (const track of boxesIn(file, movie.content, movie.end)) {
    if (track.type !== 'trak') continue;
    const tables = await tablesOf(file, track);
    const types = tables.get('stsd');
    const type = types ? textOf(await file.read(types.content + 12, 4)) : '';
    let tellsPlace = PLACES.test(type);
    if (!tellsPlace && !SUBTITLES.test(type)) continue;
    for await (const [start, end] of partsOf(file, tables)) {
      tellsPlace ||= TELLS_PLACE.test(textOf(await file.read(start, 1000)));
      if (!tellsPlace) break;
      yield* zeros(start, Math.min(end, file.size));
    }
    if (tellsPlace) yield* emptied(track);
  }
}

type Tables = Map<string, Box>;

/** Returns the boxes that describe the data of a track, by their types. */
async function tablesOf(file: Bytes, { content, end }: Box): Promise<Tables> {
  const tables: Tables = new Map();
  for await (const box of boxesIn(file, content, end)) {
    if (/^(mdia|minf|stbl)$/.test(box.type)) return tablesOf(file, box);
    tables.set(box.type, box);
  }
  return tables;
}

/** Finds out where the data of a track begins and ends. It is divided into chunks. */
async function* partsOf(file: Bytes, tables: Tables): AsyncGenerator<[start: number, end: number]> {
  const read = async (type: string) => {
    const { content, end } = tables.get(type)!;
    return numbersOf(await file.read(content + 4, end - content - 4));
  };

  // The number of samples in a chunk. Chunks that aren't in this table have as many as the one before.
  const counts = new Map<number, number>();
  const groups = await read('stsc');
  for (let rows = groups(4); rows > 0; rows--) {
    counts.set(groups(4), groups(4));
    groups(4);
  }
  const sizes = await read('stsz');
  const sameSize = sizes(4);
  sizes(4);

  const isLong = tables.has('co64');
  const starts = await read(isLong ? 'co64' : 'stco');
  const chunks = starts(4);
  for (let chunk = 1, count = 0; chunk <= chunks; chunk++) {
    count = counts.get(chunk) ?? count;
    let length = sameSize * count;
    for (let sample = 0; sameSize === 0 && sample < count; sample++) length += sizes(4);
    const start = starts(isLong ? 8 : 4);
    yield [start, start + length];
  }
}
