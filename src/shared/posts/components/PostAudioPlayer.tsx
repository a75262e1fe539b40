import { SeekBar } from '@/components/media/SeekBar';
import { useClip } from '@/components/media/useClip';
import { pictureAddress } from '@/components/picture/Picture';

const SAMPLE = pictureAddress('media/audio/first-light.mp3');

/** A sample of a sound with a bar to move to any place in it. */
export function PostAudioPlayer() {
  const clip = useClip(SAMPLE, { atTheEar: true });
  return <SeekBar {...clip} onSeek={clip.seekTo} />;
}
