import { useEffect } from 'react';

import { SeekBar } from '@/components/media/SeekBar';
import { useClip } from '@/components/media/useClip';
import { pictureAddress } from '@/components/picture/Picture';
import { playAtTheEar } from '@/platform/clipPlayer';

const SAMPLE = pictureAddress('media/audio/first-light.mp3');

/** Shows how a sound can be scrubbed. */
export function PostAudioPlayer() {
  const clip = useClip(SAMPLE);
  useEffect(() => void playAtTheEar(), []);
  return <SeekBar {...clip} onSeek={clip.seekTo} />;
}
