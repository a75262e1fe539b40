import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { MuteButton } from '@/components/media/MuteButton';
import { NOT_LOADED } from '@/components/media/playback';
import { VideoStill } from '@/components/media/VideoStill';
import { Pictures } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { PostFile } from '@/core/records/posts';
import type { Playback } from '@/platform/media/clipPlayer';
import type { VideoSteering } from '@/platform/media/VideoSurface';

import { isVideo } from '../media';
import { useTilePlay } from '../useTilePlay';
import { VideoInTile } from './VideoInTile';

interface ImageViewForViewPostProps {
  file: PostFile;
  /** The name for screen readers, such as "file 2 of 3". */
  label: string;
  /** False as soon as another post plays. Then the video pauses. */
  mayPlay: boolean;
  /** Called when the video starts to play. */
  onPlay: () => void;
  /** Opens the file in full size: after a tap on a picture, or a double tap on a video. */
  onOpen: () => void;
}

/** A picture or a video of a post. It fills its tile. */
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

/** Shows the first picture of the video. The player is only created when the video starts. */
function VideoTile({ file, label, mayPlay, onPlay, onOpen }: ImageViewForViewPostProps) {
  const steering = useRef<VideoSteering>(null);
  const [{ playing, loaded, seconds }, setStatus] = useState(NOT_LOADED);
  const { wanted, isOn, pause, press } = useTilePlay({
    mayPlay,
    isPaused: loaded && !playing && seconds > 0,
    onPlay: () => {
      steering.current?.play();
      onPlay();
    },
    onDoubleTap: onOpen,
  });
  const [started, setStarted] = useState(false);
  if (wanted && !started) setStarted(true);
  const [muted, setMuted] = useState(false);
  const follow = (status: Playback) => {
    if (!status.failed) return setStatus(status);
    // A failed player can't play any more. The next press creates a new one, which goes on from here.
    setStatus((last) => ({ ...NOT_LOADED, seconds: last.seconds }));
    pause();
    setStarted(false);
  };

  return (
    <View style={styles.tile}>
      <VideoStill path={file.image} style={styles.tile} />
      {started && (
        <VideoInTile
          path={file.image}
          playing={wanted}
          start={seconds}
          muted={muted}
          steering={steering}
          onStatus={follow}
          onLeave={pause}
        />
      )}
      <PressArea
        quiet
        label={`${isOn ? 'Pause' : 'Play'} ${label}`}
        // If there is no file, a press does nothing. A disabled button would pass the press on to the view
        // below.
        onPress={file.image.length > 4 ? press : () => undefined}
        style={styles.cover}
      >
        {!isOn && <Picture source={Pictures.video_play} fit="contain" style={styles.play} />}
        {isOn && !playing && <ActivityIndicator color={Colors.Common_White} />}
      </PressArea>
      {isOn && playing && (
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
