import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { MuteButton } from '@/components/media/MuteButton';
import { VideoStill } from '@/components/media/VideoStill';
import { Pictures } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { PostFile } from '@/core/records/posts';

import { isVideo } from '../media';
import { useTilePlay } from '../useTilePlay';
import { VideoInTile } from './VideoInTile';

interface ImageViewForViewPostProps {
  file: PostFile;
  /** What screen readers call it, such as "file 2 of 3". */
  label: string;
  /** False as soon as something else plays: the video pauses. */
  mayPlay: boolean;
  /** The video starts playing. */
  onPlay: () => void;
  /** Opens the file in full size, by a tap on a picture or a double tap on a video. */
  onOpen: () => void;
}

/** One file of a post, a picture or a video, as large as its place. */
export function ImageViewForViewPost(props: ImageViewForViewPostProps) {
  const { file, label, onOpen } = props;
  if (isVideo(file)) return <VideoTile {...props} />;
  if (file.image.length <= 5) return <View style={styles.tile} />;
  return (
    <PressArea quiet label={label} onPress={onOpen} style={styles.tile}>
      <Picture source={file.image} style={styles.tile} />
    </PressArea>
  );
}

/** Shows a still picture, and creates the player only when it is started. */
function VideoTile({ file, label, mayPlay, onPlay, onOpen }: ImageViewForViewPostProps) {
  const { wanted, pause, press } = useTilePlay({ mayPlay, onPlay, onDoubleTap: onOpen });
  const [started, setStarted] = useState(false);
  if (wanted && !started) setStarted(true);
  const [playing, setPlaying] = useState(false);
  const [muted, setMuted] = useState(false);

  return (
    <View style={styles.tile}>
      <VideoStill path={file.image} style={styles.tile} />
      {started && (
        <VideoInTile
          path={file.image}
          playing={wanted}
          muted={muted}
          onPlaying={setPlaying}
          onLeave={pause}
        />
      )}
      <PressArea
        quiet
        label={`${wanted ? 'Pause' : 'Play'} ${label}`}
        // Without a file a press does nothing. If this were disabled, it would reach what lies beneath.
        onPress={file.image.length > 4 ? press : () => undefined}
        style={styles.cover}
      >
        {!wanted && <Picture source={Pictures.video_play} fit="contain" style={styles.play} />}
        {wanted && !playing && <ActivityIndicator color={Colors.Common_White} />}
      </PressArea>
      {wanted && playing && (
        <MuteButton muted={muted} onPress={() => setMuted(!muted)} style={styles.mute} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  play: { width: moderateScale(32), height: moderateScale(32) },
  mute: { position: 'absolute', top: '55%', left: '55%' },
});
