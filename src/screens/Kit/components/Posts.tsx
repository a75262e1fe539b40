/*
 * Shows a video player with a fixed clip above an audio player that is given no props.
 */
import { pictureAddress } from '@/components/picture/Picture';
import { FlatlistVideo } from '@/shared/posts/components/FlatlistVideo';
import { PostAudioPlayer } from '@/shared/posts/components/PostAudioPlayer';

import { Section } from './Section';

const VIDEO = pictureAddress('media/video/morning_q_low.mp4');

export const Posts = () => (
  <Section title="Posts">
    <FlatlistVideo videourl={VIDEO} />
    <PostAudioPlayer />
  </Section>
);
