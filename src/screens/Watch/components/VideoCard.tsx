import { MediaCard } from '@/components/media/MediaCard';
import { lengthLabel } from '@/components/text/playingTime';
import type { WatchContent } from '@/core/records/watch';

import { stillOf, watchVideo } from '../data';

/** A video in a strip of the home. */
export const VideoCard = ({ content }: { content: WatchContent }) => (
  <MediaCard
    source={stillOf(content)}
    title={content.main_title}
    length={lengthLabel(content.length)}
    onPress={() => watchVideo(content)}
  />
);
