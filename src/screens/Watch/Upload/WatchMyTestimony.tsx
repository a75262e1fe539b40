/*
 * Offers a movie and a series in the same form, and picks the next screen from the server's
 * answer. `VideoForm` keeps the answers and sends them to `ApiList.ADDCONTENT`, then passes the
 * data that it gets back to `goOn`.
 */
import { ApiList } from '@/core/connection/ApiList';
import { newSeries } from '@/core/records/watch';
import { replaceScreen } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';
import type { Field } from '@/shared/forms/fields';

import { written } from './details';
import { EPISODES, MOVIE } from './TypeTiles';
import { VideoForm } from './VideoForm';

/**
 * Each name is also the key under which `VideoForm` keeps and sends the answer, so a new name
 * changes the request.
 */
const questions: Field[] = [
  written('title', 'Title', 'Please Enter Title.'),
  {
    name: 'content_type',
    label: 'Type',
    kind: 'pick',
    placeholder: 'Choose Type',
    options: [
      { id: MOVIE, name: 'Movie' },
      { id: EPISODES, name: 'Episode' },
    ],
    searchable: false,
    // While the description is missing as well, only that is reported.
    fault: ({ content_type, description }) =>
      content_type || !description.trim() ? undefined : 'Please Choose Valid Type.',
  },
  written('description', 'Description', 'Please Enter valid Description.', {
    kind: 'lines',
    tall: true,
  }),
  written('creator', 'Creator', 'Please Enter valid creator.'),
  written('genre', 'General', 'Please Enter valid general.'),
  written('cast', 'Cast', 'Please Enter valid cast.'),
  written('content_advisory', 'Content Advisory', 'Please Enter valid content_advisory.'),
];

/** Uploads a movie, or creates a series. The episodes of the series are uploaded next. */
export function WatchMyTestimony({ route }: ScreenProps<'WatchMyTestimony'>) {
  // The answer decides here, not the chosen type: if a series can be read from it, the form for
  // episodes opens with that series. Otherwise nothing is left to upload.
  function goOn(data: unknown) {
    const series = newSeries.read(data);
    if (series) replaceScreen(route, 'WatchUploadEpisodeNew', { episodeApiRes: series });
    else replaceScreen(route, 'SuccessScreen');
  }
  return (
    <VideoForm
      route={route}
      heading="My Testimony"
      questions={questions}
      upload={{
        label: 'Upload Video',
        // Asks for a video with code '1' only. With '2', or with '' before a type is chosen, the
        // condition is false.
        when: ({ content_type }) => content_type === MOVIE,
        path: ApiList.CHUNKUPLOAD,
        atOnce: true,
        saysFailure: true,
        missing: 'Please Enter upload Video.',
      }}
      path={ApiList.ADDCONTENT}
      onSent={goOn}
    />
  );
}
