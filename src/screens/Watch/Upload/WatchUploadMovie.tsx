/*
 * Sets up `VideoForm` for a single movie, whose title was entered on an earlier screen and arrives
 * with the route.
 */
import { ApiList } from '@/core/connection/ApiList';
import type { ScreenProps } from '@/navigation/routes';

import { described, details } from './details';
import { MOVIE } from './TypeTiles';
import { VideoForm } from './VideoForm';

/**
 * The title isn't asked for again, as `known` adds it to the answers.
 */
const questions = [described('Please Enter valid description.'), ...details];

export const WatchUploadMovie = ({ route }: ScreenProps<'WatchUploadMovie'>) => (
  <VideoForm
    route={route}
    heading="Upload Movie"
    questions={questions}
    known={{ title: route.params.title, content_type: MOVIE }}
    upload={{ label: 'Upload Movie', path: ApiList.CHUNKUPLOAD, longest: 10 }}
    path={ApiList.ADDCONTENT}
  />
);
