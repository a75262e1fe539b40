import { done, type MemberCall, refused, type Reply } from './frame.ts';
import type { Member } from './members.ts';
import { Table, untilReset } from './table.ts';
import { keepUpload } from './uploads.ts';

interface Video {
  id: number;
  owner: number;
  /** Where it lies, relative to the server's root. */
  source: string;
  seconds: number;
}

/** Videos that have come whole and whose form is still to come, or has. */
const videos = new Table<Video>();

/** The video that a form names, if it is the member's own. */
export function ownVideo(mediaId: string, member: Member): Video | undefined {
  const video = videos.get(mediaId);
  return video?.owner === member.id ? video : undefined;
}

interface Upload {
  file_name: string;
  size: string;
  pieces: string[];
}

/** What has come of the video that a member is sending. */
const uploads = untilReset(new Map<number, Upload>());

const AGAIN = 'Please start the upload again.';

function joined({ pieces, size }: Upload): Buffer | undefined {
  const text = pieces.join('');
  const [, data] = text.split(';base64,', 2);
  return text.length === Number(size) && data ? Buffer.from(data, 'base64') : undefined;
}

/** The length that an MP4 file tells of itself; 0 for another file. */
function secondsOf(data: Buffer): number {
  const head = data.indexOf('mvhd');
  if (head < 0) return 0;
  const isLong = data[head + 4] === 1;
  const scale = data.readUInt32BE(head + (isLong ? 24 : 16));
  const length = isLong ? Number(data.readBigUInt64BE(head + 28)) : data.readUInt32BE(head + 20);
  return scale ? Math.round(length / scale) : 0;
}

/** Takes the next piece of a video; the last one is answered with the video's id. */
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
