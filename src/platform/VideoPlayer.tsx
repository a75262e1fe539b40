import { lazy, type Ref, Suspense } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import type { Playback } from './clipPlayer';
import { untilLoaded } from './untilLoaded';

/** What buttons of the app's own do with a video. */
export interface VideoSteering {
  /** Starts again from the beginning where the video has ended. */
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
  /** Left out where the person starts and stops the video with its controls. */
  playing?: boolean;
  muted?: boolean;
  loop?: boolean;
  /** Android has to know of a video that moves across the screen or lies behind other views. */
  layered?: boolean;
  /** Too long to be cached on the device. */
  long?: boolean;
  steering?: Ref<VideoSteering>;
  onStatus?: (status: Playback) => void;
}

/** Loads the player ahead of time: a downloaded video then plays without a connection, too. */
export const loadVideoPlayer = () => untilLoaded(() => import('./VideoSurface'));

const VideoSurface = lazy(loadVideoPlayer);

export function VideoPlayer(props: VideoPlayerProps) {
  return (
    <Suspense fallback={<View style={props.style} />}>
      <VideoSurface {...props} />
    </Suspense>
  );
}
