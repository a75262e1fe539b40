import { useEffect } from 'react';

import { pictureAddress } from '@/components/Picture';
import { SeekBar } from '@/components/SeekBar';
import { useClip } from '@/components/useClip';
import { playAtTheEar } from '@/platform/clipPlayer';

const SAMPLE = pictureAddress('media/audio/first-light.mp3');

/** Shows how a sound can be scrubbed. */
export function PostAudioPlayer() {
  const clip = useClip(SAMPLE);
  useEffect(() => void playAtTheEar(), []);
  return <SeekBar {...clip} onSeek={clip.seekTo} />;
}
