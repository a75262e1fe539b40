import type { FilePart } from '@/platform/files';
import { openFile } from '@/platform/openFile';
import { inTurn } from '@/platform/turns';

import { type Id, id, isSame, someOf } from '../records/shape';
import { ask } from './request';
import { sameLogin } from './session';

const PIECES = 100;

/** The server takes every other answer to a piece as its "yes". */
const REFUSED = 400;

const named = someOf({ media_id: id });

interface Piece {
  /** Counted from 1. */
  chunkid: number;
  chunk: string;
  /** The length of the whole text. */
  size: number;
  totalchunk: number;
}

/** Cuts a file's data URL into pieces, of which only one at a time is in memory. */
export async function* piecesOf(uri: string, mediaType: string): AsyncGenerator<Piece> {
  const prefix = `data:${mediaType};base64,`;
  const file = await openFile(uri);
  const size = prefix.length + 4 * Math.ceil(file.size / 3);
  const each = Math.ceil(size / PIECES);
  const totalchunk = Math.ceil(size / each);
  for (let chunkid = 1; chunkid <= totalchunk; chunkid++) {
    const from = (chunkid - 1) * each;
    const to = Math.min(size, from + each);
    // Four letters stand for three bytes: whole groups are read, and what lies outside is cut off.
    const start = Math.max(0, from - prefix.length);
    const end = Math.max(0, to - prefix.length);
    const group = Math.floor(start / 4);
    const groups = Math.ceil(end / 4) - group;
    const text = groups > 0 ? await file.read(group * 3, groups * 3) : '';
    const chunk = prefix.slice(from, to) + text.slice(start - group * 4, end - group * 4);
    if (chunk.length !== to - from) throw new Error('The file has changed');
    yield { chunkid, chunk, size, totalchunk };
  }
}

interface Sending {
  path: string;
  file: FilePart;
  /** Stands before the file's Base64 text. */
  mediaType: string;
  /** Hears which part of the pieces has gone out with the one that is on its way, from 0 to 1. */
  onProgress: (part: number) => void;
}

/** Counts the uploads. The server puts one together at a time: a new one ends what an old screen left. */
let uploads = 0;

/**
 * Sends a file in pieces, one after another, and gives the id by which the server knows it. Undefined
 * where a piece didn't arrive: the server may have added it all the same, so that only a new start helps.
 */
export function sendInPieces(sending: Sending): Promise<Id | undefined> {
  const { path, file, mediaType, onProgress } = sending;
  const upload = ++uploads;
  const isSameLogin = sameLogin();
  return inTurn('upload in pieces', async () => {
    let mediaId: Id | undefined;
    for await (const piece of piecesOf(file.uri, mediaType)) {
      if (upload !== uploads || !isSameLogin()) return undefined;
      onProgress(piece.chunkid / piece.totalchunk);
      const fields = { ...piece, file_ext: file.type, file_name: file.name };
      const answer = await ask({ path, fields, quiet: true });
      const isTaken =
        answer.kind === 'done' ||
        (answer.kind === 'refused' && !isSame(answer.reply.status as Id, REFUSED));
      if (!isTaken) return undefined;
      const { media_id } = named.read(answer.reply.data) ?? {};
      if (media_id !== undefined && !isSame(media_id, 0)) mediaId = media_id;
    }
    return mediaId;
  });
}
