import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';

import { pictureAddress } from '@/components/picture/Picture';
import { VideoPlayer } from '@/platform/VideoPlayer';

interface VideoInTileProps {
  path: string;
  playing: boolean;
  muted: boolean;
  onPlaying: (playing: boolean) => void;
  /** Called when another screen opens. */
  onLeave: () => void;
}

/** The player of a tile. It plays in a loop. */
export function VideoInTile({ path, playing, muted, onPlaying, onLeave }: VideoInTileProps) {
  const leave = useRef(onLeave);
  useEffect(() => {
    leave.current = onLeave;
  });
  useFocusEffect(useCallback(() => () => leave.current(), []));

  return (
    <VideoPlayer
      loop
      uri={pictureAddress(path)}
      fit="cover"
      playing={playing}
      muted={muted}
      onStatus={(status) => onPlaying(status.playing)}
      style={styles.video}
    />
  );
}

const styles = StyleSheet.create({
  video: { position: 'absolute', width: '100%', height: '100%' },
});
