import { type Area, type Call, done, forMember, refused, type Reply } from '../frame.ts';
import type { Member } from '../members.ts';
import { Table, untilReset } from '../table.ts';
import { now } from '../times.ts';
import { keepUpload } from '../uploads.ts';
import { writeOnce } from '../writeOnce.ts';
import { type Content, contents, films, LOOKED_AT_AFTER, stillOf } from './films.ts';

interface Video {
  id: number;
  owner: number;
  source: string;
  seconds: number;
}

/** Videos that have come whole and whose form is still to come, or has. */
const videos = new Table<Video>();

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
function takePiece({ member, fields }: Call & { member: Member }): Reply {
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

function addFilm(call: Call & { member: Member }, contentOf: () => Content | undefined): Reply {
  const { media_id, title, description, genre, cast, creator, content_advisory } = call.fields;
  const video = videos.get(media_id);
  if (video?.owner !== call.member.id) return refused('Please upload the video again.');
  return writeOnce(call, call.member.id, films, () => {
    const content = contentOf();
    if (!content) return 'This series is no longer there.';
    return films.add({
      content,
      title,
      description,
      genre,
      cast,
      creator,
      advisory: content_advisory,
      source: video.source,
      still: stillOf(video.source),
      seconds: video.seconds,
      approved: now() + LOOKED_AT_AFTER,
    });
  });
}

export const uploadPaths: Area['paths'] = {
  'api/chunkUploadApi': forMember(takePiece),

  'api/AddEpisodeMainContent': forMember(({ member, fields }) => {
    const title = fields.title?.trim();
    if (!title) return refused('Please enter a title.');
    const { id } = contents.add({ type: '2', title, owner: member.id });
    return done({ content_id: id, title });
  }),

  'api/AddContent': forMember((call) =>
    addFilm(call, () =>
      contents.add({ type: '1', title: call.fields.title, owner: call.member.id }),
    ),
  ),

  'api/AddEpisodeContent': forMember((call) =>
    addFilm(call, () => {
      const series = contents.get(call.fields.content_id);
      return series?.owner === call.member.id ? series : undefined;
    }),
  ),
};
