import { useMemo } from 'react';

import { MediaRow } from '@/components/media/MediaRow';
import { lengthLabel } from '@/components/text/playingTime';
import type { Talent } from '@/core/records/talent';

import { ageOf, pictureOf } from '../data';

interface VideoCardProps {
  talent: Talent;
  onPress: () => void;
}

/** A talent of a list, with how often it was seen and how long it has been there. */
export function VideoCard({ talent, onPress }: VideoCardProps) {
  const { title, length, view, created_date } = talent;
  const age = useMemo(() => ageOf(created_date), [created_date]);
  return (
    <MediaRow
      light
      source={pictureOf(talent)}
      length={lengthLabel(length)}
      title={title}
      detail={[view && `${view} views`, age].filter(Boolean).join(' - ')}
      onPress={onPress}
    />
  );
}
