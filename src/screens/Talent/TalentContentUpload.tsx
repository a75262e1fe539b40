/*
 * Collects a title, a kind of talent and one performance in a single form, and sends them
 * together. The chosen kind decides whether the form asks for a song or a video, and `send` makes
 * the same distinction when it builds the request. The video is uploaded on its own and is
 * represented here by its media id, while the song goes along with the form as a file.
 */
import { useEffect, useState } from 'react';

import { ApiList } from '@/core/connection/ApiList';
import { pickFiles } from '@/core/device/pickFiles';
import { showToast } from '@/core/device/toast';
import { useVideoUpload } from '@/core/hooks/useVideoUpload';
import { replaceScreen } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';
import { type FilePart, releaseFile } from '@/platform/files/files';
import { type Field, fieldsIn, type Form, written } from '@/shared/forms/fields';
import { FormStep } from '@/shared/forms/FormStep';
import { useAddOnce } from '@/shared/uploads/useAddOnce';
import { VideoUploadCard } from '@/shared/uploads/VideoUploadCard';

import { SongTile } from './components/SongTile';
import { ownTalentsLike, SINGER, talentTypes } from './data';

const FIRST_VERSION = 'Your talent was published as you first sent it, without your later changes.';

const isSinger = ({ talent_type }: Form) => talent_type === SINGER;

/** Uploads a talent: singers send a song, all others a video. */
export function TalentContentUpload({ route }: ScreenProps<'TalentContentUpload'>) {
  // The empty kind hides both upload fields, so the member has to choose a talent before either of
  // them appears.
  const [form, setForm] = useState<Form>({ title: '', talent_type: '' });
  const upload = useVideoUpload({ path: ApiList.TALENTCHUNKUPLOAD, longest: 2 });
  const { song, pickSong, removeSong } = useSong();
  const { busy, submit } = useAddOnce(ownTalentsLike, FIRST_VERSION);

  const fields: Field[] = [
    written('title', 'Title *', 'Please Enter valid Title.', {
      typing: { autoCapitalize: 'sentences' },
    }),
    written('talent_type', 'Choose Talent*', 'Please choose Talent.', {
      kind: 'choice',
      choices: talentTypes,
    }),
    {
      name: 'media_id',
      label: 'Upload Video',
      kind: 'content',
      content: (
        <VideoUploadCard
          title="Upload Video"
          hint="Video can be max 2 mins long & 200 MB"
          upload={upload}
        />
      ),
      when: ({ talent_type }) => talent_type !== '' && talent_type !== SINGER,
      // Asked anew on each render, like the fault of the song below, because the upload and the
      // song live outside `form`. Undefined means that nothing is missing.
      fault: () => upload.missing,
    },
    {
      name: 'audio',
      label: 'Upload Music',
      kind: 'content',
      content: <SongTile song={song} onPick={pickSong} onRemove={removeSong} />,
      when: isSinger,
      fault: () => (song ? undefined : 'Please upload Music.'),
    },
  ];

  /** The form keeps its answers if the server refuses them. */
  async function send() {
    // Only the performance for the chosen kind is sent. If a member picks a song and then changes
    // to another kind, the song stays in the state, but the request contains just the video's id.
    const performance = isSinger(form)
      ? { media_id: 0, audio: song }
      : { media_id: upload.mediaId };
    const answer = await submit(ApiList.TALENTADDCONTENT, { ...form, ...performance });
    // Any other outcome leaves the member on this page with the form, the song and the video as
    // they were.
    if (answer?.kind === 'done') replaceScreen(route, 'TalentSuccess');
  }

  return (
    <FormStep
      title="Upload your Talent"
      heading="Explore your Talent"
      fields={fieldsIn(fields, form)}
      form={form}
      onFill={(change) => setForm((before) => ({ ...before, ...change }))}
      button="Submit"
      buttonBelow
      onDone={send}
      busy={busy}
    />
  );
}

/**
 * Holds the picked song and owns its file. Callers only pick or remove; the release follows from
 * the change of state.
 */
function useSong() {
  const [song, setSong] = useState<FilePart>();
  // The cleanup keeps the uri of its own render. It therefore releases the old file when another
  // song is picked or the song is removed, and the last one when the screen closes. Releasing it
  // any earlier would take away a file that `send` still needs.
  useEffect(() => () => releaseFile(song?.uri ?? ''), [song?.uri]);
  async function pickSong() {
    const { files, failed } = await pickFiles({ types: ['audio/*'] });
    // Only the first file counts. If none was picked, the earlier song stays.
    if (files.length > 0) setSong(files[0]);
    else if (!failed) showToast('Something went wrong please try again.');
  }
  return { song, pickSong, removeSong: () => setSong(undefined) };
}
