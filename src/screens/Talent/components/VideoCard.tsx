/*
 * Turns a talent into a `MediaRow`.
 */
import { MediaRow } from '@/components/media/MediaRow';
import { lengthLabel } from '@/components/text/playingTime';
import type { Talent } from '@/core/records/talent';

import { ageOf, pictureOf } from '../data';

interface VideoCardProps {
  talent: Talent;
  onPress: () => void;
}

/** A talent in a list, with its views and its age. */
export function VideoCard({ talent, onPress }: VideoCardProps) {
  // Empty parts of the detail are dropped together with their dash: 12 views and an age give "12
  // views - 3 days ago", but an unreadable date leaves "12 views".
  const { title, length, view, created_date } = talent;
  return (
    <MediaRow
      light
      source={pictureOf(talent)}
      length={lengthLabel(length)}
      title={title}
      detail={[view && `${view} views`, ageOf(created_date)].filter(Boolean).join(' - ')}
      onPress={onPress}
    />
  );
}
