/*
 * Sets up `VideoForm` for the episodes of the series that the route carries. The id of the series
 * and the type are given as `known`, which is also part of the emptied form, so they are still set
 * after "Add Next Video".
 */
import { ApiList } from '@/core/connection/ApiList';
import type { ScreenProps } from '@/navigation/routes';

import { described, details, written } from './details';
import { EPISODES } from './TypeTiles';
import { VideoForm } from './VideoForm';

/**
 * Created once, outside the component, so that it isn't built again at each render.
 */
const questions = [
  written('title', 'Title *', 'Please Enter valid title.'),
  described('Please Enter valid Description.'),
  ...details,
];

/** Uploads the episodes of a series, one after another. */
export const WatchUploadEpisodeNew = ({ route }: ScreenProps<'WatchUploadEpisodeNew'>) => (
  <VideoForm
    route={route}
    heading="Upload Episode"
    questions={questions}
    known={{
      content_id: String(route.params.episodeApiRes.content_id),
      content_type: EPISODES,
    }}
    upload={{
      label: 'Upload Episode',
      path: ApiList.CHUNKUPLOAD,
      longest: 10,
      saysFailure: true,
    }}
    path={ApiList.ADDEPISODE}
    isOneOfSeveral
  />
);
