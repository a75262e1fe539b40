/*
 * Takes the uploads of members: first the pieces of a video, then the form that turns it into a
 * film or an episode. The form refers to the finished video by `media_id`. A series starts as a
 * bare title, and each of its episodes then names it by `content_id`.
 */
import { stillOf } from '../clips.ts';
import { type Area, done, forMember, type MemberCall, refused, type Reply } from '../frame.ts';
import { ownVideo, takePiece } from '../pieces.ts';
import { now } from '../times.ts';
import { writeOnce } from '../writeOnce.ts';
import { type Content, contents, episodesOf, films, LOOKED_AT_AFTER, plainStill } from './films.ts';

/**
 * `contentOf` supplies the row that the film hangs on: a new one for a single film, an existing
 * one for an episode. It is a function so that it runs only inside `writeOnce`. Called earlier, it
 * would add another content row each time a form is repeated.
 */
function addFilm(call: MemberCall, contentOf: () => Content | undefined): Reply {
  const { media_id, title, description, genre, cast, creator, content_advisory } = call.fields;
  const video = ownVideo(media_id, call.member);
  if (!video) return refused('Please upload the video again.');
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
      still: stillOf(video.source) ?? plainStill,
      seconds: video.seconds,
      approved: now() + LOOKED_AT_AFTER,
    });
  });
}

/**
 * Doesn't need `writeOnce`: a repeated title finds the member's series that is still without
 * episodes and returns its id. Once that has an episode, the same title begins a new series.
 */
function beginSeries({ member, fields }: MemberCall): Reply {
  const title = fields.title?.trim();
  if (!title) return refused('Please enter a title.');
  // The app sends the title again if the answer was lost.
  const begun = contents.rows.find(
    (one) => one.owner === member.id && one.title === title && episodesOf(one).length === 0,
  );
  const { id } = begun ?? contents.add({ type: '2', title, owner: member.id });
  return done({ content_id: id, title });
}

export const uploadPaths: Area['paths'] = {
  'api/chunkUploadApi': forMember(takePiece),

  'api/AddEpisodeMainContent': forMember(beginSeries),

  // For a series, this creates only the title. Its videos are uploaded with the episodes.
  'api/AddContent': forMember((call) =>
    call.fields.content_type === '2'
      ? beginSeries(call)
      : addFilm(call, () =>
          contents.add({ type: '1', title: call.fields.title, owner: call.member.id }),
        ),
  ),

  'api/AddEpisodeContent': forMember((call) =>
    addFilm(call, () => {
      const series = contents.get(call.fields.content_id);
      // A series of another member gets the same refusal as one that doesn't exist.
      return series?.owner === call.member.id ? series : undefined;
    }),
  ),
};
