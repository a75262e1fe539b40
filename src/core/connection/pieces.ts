import type { FilePart } from '@/platform/files/files';
import { openFile } from '@/platform/files/openFile';
import { awakeDuring } from '@/platform/screen/awake';
import { inTurn } from '@/platform/system/turns';

import { type Id, id, isSame, someOf } from '../records/shape';
import { ask } from './request';
import { sameLogin } from './session';

const PIECES = 100;

/** The only status with which the server refuses a piece. */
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

/** Splits the data URL of a file into pieces. Only one of them is in memory at a time. */
export async function* piecesOf(uri: string, mediaType: string): AsyncGenerator<Piece> {
  const prefix = `data:${mediaType};base64,`;
  const file = await openFile(uri);
  const size = prefix.length + 4 * Math.ceil(file.size / 3);
  const each = Math.ceil(size / PIECES);
  const totalchunk = Math.ceil(size / each);
  for (let chunkid = 1; chunkid <= totalchunk; chunkid++) {
    const from = (chunkid - 1) * each;
    const to = Math.min(size, from + each);
    // Four letters of Base64 contain three bytes. So whole groups are read, and their text is cut afterwards.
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
  /** The media type in the data URL. */
  mediaType: string;
  /** Called for each piece with the part of the file that is then sent, from 0 to 1. */
  onProgress: (part: number) => void;
}

/** Counts the uploads. The server can receive only one at a time, so a new one ends the one before. */
let uploads = 0;

/**
 * Sends a file in pieces. Resolves to its id on the server, or to undefined if a piece got no good answer.
 * The upload then has to start again, because the server may have received that piece.
 */
export function sendInPieces(sending: Sending): Promise<Id | undefined> {
  const { path, file, mediaType, onProgress } = sending;
  const upload = ++uploads;
  const isSameLogin = sameLogin();
  const sendAll = async () => {
    let mediaId: Id | undefined;
    for await (const piece of piecesOf(file.uri, mediaType)) {
      if (upload !== uploads || !isSameLogin()) return undefined;
      onProgress(piece.chunkid / piece.totalchunk);
      const fields = { ...piece, file_ext: file.type, file_name: file.name };
      const answer = await ask({ path, fields, quiet: true, mayLackStatus: true });
      const isTaken =
        answer.kind === 'done' ||
        (answer.kind === 'refused' && !isSame(answer.reply.status as Id, REFUSED));
      if (!isTaken) return undefined;
      const { media_id } = named.read(answer.reply.data) ?? {};
      if (media_id !== undefined && !isSame(media_id, 0)) mediaId = media_id;
    }
    return mediaId;
  };
  return awakeDuring(() => inTurn('upload in pieces', sendAll));
}
