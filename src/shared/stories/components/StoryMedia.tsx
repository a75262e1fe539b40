import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { NOT_LOADED } from '@/components/media/playback';
import { VideoPlayer } from '@/components/media/VideoPlayer';
import { VideoStill } from '@/components/media/VideoStill';
import { Picture, pictureAddress } from '@/components/picture/Picture';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import type { Playback } from '@/platform/media/clipPlayer';

import { isVideo, type ShownFile } from '../stories';

/** How long a picture is shown, in seconds. */
const PICTURE = 10;

/** How far a file has played, in seconds. */
export type FileTime = Pick<Playback, 'seconds' | 'length' | 'playing'>;

interface StoryMediaProps {
  file: ShownFile;
  label: string;
  /** If false, the file loads but doesn't play. */
  plays: boolean;
  /** Changes when the file has to start again from its beginning. */
  round: number;
  onTime: (time: FileTime) => void;
  onEnd: () => void;
  /** Called when another sound has paused the video. */
  onSilenced: () => void;
}

/** A picture or a video of a story. Its time starts once it has loaded. */
export const StoryMedia = (props: StoryMediaProps) =>
  isVideo(props.file) ? <StoryVideo {...props} /> : <StoryPicture {...props} />;

function StoryPicture({ file, label, plays, ...time }: StoryMediaProps) {
  /** Undefined while it loads, false if it can't be shown. */
  const [isSeen, setSeen] = useState<boolean>();
  usePictureTime(isSeen !== undefined && plays, time);
  return (
    <>
      <Picture
        source={file.uri}
        fit="contain"
        priority="high"
        label={label}
        onReady={setSeen}
        style={styles.file}
      />
      {isSeen === false && <Failure text="This picture could not be shown." />}
      {plays && isSeen === undefined && <Waiting />}
    </>
  );
}

function StoryVideo({ file, label, plays, onSilenced, ...time }: StoryMediaProps) {
  const [{ loaded, failed }, setStatus] = useState(NOT_LOADED);
  usePictureTime(failed && plays, time);
  const follow = (status: Playback) => {
    setStatus(status);
    if (status.finished) time.onEnd();
    else if (!status.failed) time.onTime(status);
  };
  return (
    <View accessible role="img" aria-label={label} style={styles.file}>
      <VideoStill path={file.uri} fit="contain" priority="high" style={styles.file} />
      <VideoPlayer
        key={time.round}
        layered
        uri={pictureAddress(file.uri)}
        playing={plays}
        onStatus={follow}
        onSilenced={onSilenced}
        style={styles.file}
      />
      {failed && <Failure text="This video could not be played." />}
      {plays && !loaded && !failed && <Waiting />}
    </View>
  );
}

const Failure = ({ text }: { text: string }) => (
  <View style={styles.centre}>
    <Text style={CommonStyle.fontRegular14White}>{text}</Text>
  </View>
);

/** In milliseconds. If the file loads faster, no sign is shown, as it would only flash. */
const SHORT = 500;

function Waiting() {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setLong, SHORT, true);
    return () => clearTimeout(timer);
  }, []);
  if (!isLong) return null;
  return (
    <View style={styles.centre}>
      <ActivityIndicator aria-label="Loading" size="large" color={Colors.Common_White} />
    </View>
  );
}

/** Counts how long a picture has been shown, without the pauses, and calls `onEnd` when its time is over. */
function usePictureTime(
  runs: boolean,
  { round, onTime, onEnd }: Pick<StoryMediaProps, 'round' | 'onTime' | 'onEnd'>,
) {
  const spent = useRef({ round, seconds: 0 });
  const tell = useEffectEvent(onTime);
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    if (!runs) return undefined;
    if (spent.current.round !== round) spent.current = { round, seconds: 0 };
    const { seconds } = spent.current;
    const begun = performance.now();
    tell({ seconds, length: PICTURE, playing: true });
    const timer = setTimeout(end, (PICTURE - seconds) * 1000);
    return () => {
      clearTimeout(timer);
      spent.current.seconds = seconds + (performance.now() - begun) / 1000;
      tell({ seconds: spent.current.seconds, length: PICTURE, playing: false });
    };
  }, [runs, round]);
}

const styles = StyleSheet.create({
  file: { position: 'absolute', width: '100%', height: '100%' },
  centre: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
