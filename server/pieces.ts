import { done, type MemberCall, refused, type Reply } from './frame.ts';
import type { Member } from './members.ts';
import { Table, untilReset } from './table.ts';
import { keepUpload } from './uploads.ts';

interface Video {
  id: number;
  owner: number;
  /** The path of the file, relative to the root of the server. */
  source: string;
  seconds: number;
}

/** Completely uploaded videos. The app sends the form that belongs to a video afterwards. */
const videos = new Table<Video>();

/** Finds the uploaded video that a form refers to. Returns undefined if it belongs to another member. */
export function ownVideo(mediaId: string, member: Member): Video | undefined {
  const video = videos.get(mediaId);
  return video?.owner === member.id ? video : undefined;
}

interface Upload {
  file_name: string;
  size: string;
  pieces: string[];
}

/** The pieces that have arrived so far, by the id of the member. */
const uploads = untilReset(new Map<number, Upload>());

const AGAIN = 'Please start the upload again.';

function joined({ pieces, size }: Upload): Buffer | undefined {
  const text = pieces.join('');
  const [, data] = text.split(';base64,', 2);
  return text.length === Number(size) && data ? Buffer.from(data, 'base64') : undefined;
}

/** Reads the length from an MP4 file, in seconds. It is 0 for other files. */
function secondsOf(data: Buffer): number {
  const head = data.indexOf('mvhd');
  if (head < 0) return 0;
  const isLong = data[head + 4] === 1;
  const scale = data.readUInt32BE(head + (isLong ? 24 : 16));
  const length = isLong ? Number(data.readBigUInt64BE(head + 28)) : data.readUInt32BE(head + 20);
  return scale ? Math.round(length / scale) : 0;
}

/** Receives the next piece of a video. The answer to the last piece contains the id of the video. */
export function takePiece({ member, fields }: MemberCall): Reply {
  const { chunkid, totalchunk, chunk = '', size, file_name, file_ext } = fields;
  if (chunkid === '1') uploads.set(member.id, { file_name, size, pieces: [] });
  const upload = uploads.get(member.id);
  const isNext =
    upload?.file_name === file_name &&
    upload.size === size &&
    upload.pieces.length + 1 === Number(chunkid);
  if (!isNext) return refused(AGAIN);
  upload.pieces.push(chunk);
  if (chunkid !== totalchunk) return done({});
  uploads.delete(member.id);
  const data = joined(upload);
  if (!data) return refused(AGAIN);
  const source = keepUpload(file_name, file_ext, data);
  return done({ media_id: videos.add({ owner: member.id, source, seconds: secondsOf(data) }).id });
}
