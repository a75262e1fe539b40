import { lazy, type Ref, Suspense } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import type { Playback } from './clipPlayer';
import { untilLoaded } from './untilLoaded';

/** Controls a video from the app's own buttons. */
export interface VideoSteering {
  /** If the video has ended, it starts again from the beginning. */
  play: () => void;
  pause: () => void;
  seekTo: (seconds: number) => void;
}

export interface VideoPlayerProps {
  uri: string;
  style?: StyleProp<ViewStyle>;
  /** "cover" crops the picture to fill its place, "contain" shows all of it. */
  fit?: 'contain' | 'cover';
  /** The system's own buttons and time bar. */
  controls?: boolean;
  /** Leave it out if the person starts and stops the video with the controls. */
  playing?: boolean;
  /** The second at which the video begins. */
  start?: number;
  muted?: boolean;
  loop?: boolean;
  /** Needed on Android if the video moves on the screen or is behind other views. */
  layered?: boolean;
  /** The video is too long to be cached on the device. */
  long?: boolean;
  /** Videos of the same group don't pause each other. */
  group?: string;
  steering?: Ref<VideoSteering>;
  onStatus?: (status: Playback) => void;
}

/** Preloads the player, so that a downloaded video can also be played offline. */
export const loadVideoPlayer = () => untilLoaded(() => import('./VideoSurface'));

const VideoSurface = lazy(loadVideoPlayer);

export function VideoPlayer(props: VideoPlayerProps) {
  return (
    <Suspense fallback={<View style={props.style} />}>
      <VideoSurface {...props} />
    </Suspense>
  );
}
