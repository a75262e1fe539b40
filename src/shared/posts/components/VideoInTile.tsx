import { useFocusEffect } from '@react-navigation/native';
import { type Ref, useCallback, useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';

import { VideoPlayer } from '@/components/media/VideoPlayer';
import { pictureAddress } from '@/components/picture/Picture';
import type { Playback } from '@/platform/media/clipPlayer';
import type { VideoSteering } from '@/platform/media/VideoSurface';
import { onAppLeft } from '@/platform/system/foreground';

interface VideoInTileProps {
  path: string;
  playing: boolean;
  /** The second at which the video begins. */
  start: number;
  muted: boolean;
  steering: Ref<VideoSteering>;
  onStatus: (status: Playback) => void;
  /** Called when another screen opens or another sound begins, or when the person leaves the app. */
  onLeave: () => void;
}

/** The player of a tile. It plays in a loop. */
export function VideoInTile({ path, onLeave, ...player }: VideoInTileProps) {
  const leave = useRef(onLeave);
  useEffect(() => {
    leave.current = onLeave;
  });
  useFocusEffect(useCallback(() => () => leave.current(), []));
  useEffect(() => onAppLeft(() => leave.current()), []);

  return (
    <VideoPlayer
      {...player}
      onSilenced={onLeave}
      loop
      // The videos of a post may play together. Those of other posts pause by themselves.
      group="posts"
      uri={pictureAddress(path)}
      fit="cover"
      style={styles.video}
    />
  );
}

const styles = StyleSheet.create({
  video: { position: 'absolute', width: '100%', height: '100%' },
});
