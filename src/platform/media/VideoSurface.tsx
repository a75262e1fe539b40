import { useVideoPlayer, type VideoPlayer, VideoView } from 'expo-video';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useMemo, useRef } from 'react';
import { StyleSheet } from 'react-native';

import { onAppLeft } from '../system/foreground';
import { needSession, openSession } from './audioSession';
import type { Playback } from './clipPlayer';
import { keepOnLockScreen } from './musicPlayer';
import { quietStarts } from './quietStarts';
import { forgetSound, soundAlone } from './soleSound';

quietStarts();

/** Controls a video from the app's own buttons. */
export interface VideoSteering {
  /** If the video has ended, it starts again from the beginning. */
  play: () => void;
  pause: () => void;
  seekTo: (seconds: number) => void;
}

export interface VideoProps {
  uri: string;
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
  /** The video only decorates a page. It doesn't keep the screen on. */
  decorative?: boolean;
  /** Needed on Android if the video moves on the screen or is behind other views. */
  layered?: boolean;
  /** The video is too long to be cached on the device. */
  long?: boolean;
  /** Videos of the same group don't pause each other. */
  group?: string;
  steering?: Ref<VideoSteering>;
  onStatus?: (status: Playback) => void;
  /** Called when another sound has paused the video while it should play. */
  onSilenced?: () => void;
}

/** In a browser, a video can fail before the library listens, for example if there is no connection. */
function hasFailed(player: VideoPlayer): boolean {
  const { _mountedVideos: elements = [] } = player as {
    _mountedVideos?: Iterable<HTMLVideoElement>;
  };
  return player.status === 'error' || [...elements].some(({ error }) => error !== null);
}

/** The part of the video player that needs the video library, which is loaded only when it is used. */
export default function VideoSurface({
  uri,
  fit = 'contain',
  controls = false,
  playing,
  start = 0,
  muted = false,
  loop = false,
  decorative = false,
  layered = fit === 'cover',
  long = false,
  group,
  steering,
  onStatus,
  onSilenced,
  onFullScreen,
}: VideoProps & { onFullScreen?: (isFull: boolean) => void }) {
  const player = useVideoPlayer({ uri, useCaching: !long && uri.startsWith('http') });

  const silenced = useRef(onSilenced);
  useEffect(() => {
    // A video that was paused as it began may report its start late. The next sound then pauses it once more.
    silenced.current = playing === false ? undefined : onSilenced;
  });
  const { sound, pause } = useMemo(() => {
    const rest = () => {
      forgetSound(own);
      needSession(own, false);
      player.pause();
    };
    /** Lets other sounds pause this video, see `soundAlone`. */
    const own = {
      group,
      pause: () => {
        rest();
        silenced.current?.();
      },
    };
    return { sound: own, pause: rest };
  }, [player, group]);
  useEffect(
    () => () => {
      forgetSound(sound);
      needSession(sound, false);
    },
    [sound],
  );
  const silenceOthers = useEffectEvent(() => {
    soundAlone(sound);
    void openSession();
  });

  useEffect(() => {
    // On an iPhone, each assignment changes the audio mode of the whole app.
    if (player.muted !== muted) player.muted = muted;
    player.loop = loop;
    if (muted) forgetSound(sound);
    else if (player.playing) silenceOthers();
    keepOnLockScreen();
  }, [player, sound, muted, loop]);

  const goToStart = useEffectEvent(() => {
    if (start > 0) player.currentTime = start;
  });
  useEffect(() => goToStart(), [player]);

  const isAtEnd = () => player.duration > 0 && player.currentTime >= player.duration - 0.1;
  const begin = () => {
    needSession(sound, true);
    if (isAtEnd()) player.replay();
    else player.play();
  };
  const play = useEffectEvent(() => {
    // The person may have paused a video with controls before it was out of sight.
    if (!controls || player.currentTime === 0) begin();
  });
  useEffect(() => {
    if (playing) play();
    else if (playing === false) pause();
  }, [pause, playing]);

  /** Whether the system shows the video in full screen. On Android, the app then counts as left. */
  const isFull = useRef(false);
  useEffect(
    () =>
      onAppLeft(() => {
        // Android itself only pauses a video that has loaded. Another one would start in the background.
        if (!player.playing && !isFull.current) pause();
      }),
    [player, pause],
  );
  const noteFullScreen = (isOn: boolean) => {
    isFull.current = isOn;
    // Android may report first that the app was left, and a video that is still loading pauses then.
    if (isOn && playing && player.status === 'loading') begin();
    onFullScreen?.(isOn);
  };

  useImperativeHandle(steering, () => ({
    play: begin,
    pause,
    seekTo: (seconds) => void (player.currentTime = seconds),
  }));

  // Some events arrive before the player's fields have changed, so the values of the event are used.
  const report = useEffectEvent((news: Partial<Playback>) => {
    const status = {
      seconds: player.currentTime,
      // Some files don't say how long they are. Browsers then report infinity, and Android a negative number.
      length: Number.isFinite(player.duration) ? Math.max(player.duration, 0) : 0,
      playing: player.playing,
      finished: false,
      loaded: player.status === 'readyToPlay',
      failed: hasFailed(player),
      ...news,
    };
    // Android would also keep the screen on for a video that hasn't started yet, or that has failed.
    const keepsOn = !decorative && !status.failed && (playing ?? status.playing);
    if (player.keepScreenOnWhilePlaying !== keepsOn) player.keepScreenOnWhilePlaying = keepsOn;

    // In a browser, `playing` is also true while the video waits for its file. At each start of a loop it
    // isn't ready for a moment either, but then the whole file is there.
    const { loaded, length } = status;
    const hasMore = loaded || (length > 0 && player.bufferedPosition >= length - 0.1);
    onStatus?.({ ...status, playing: status.playing && hasMore });
  });
  /** An iPhone pauses a looping video for a moment at its end. */
  const beginsAgain = useEffectEvent(() => loop && isAtEnd());
  useEffect(() => {
    const subscriptions = [
      player.addListener('statusChange', ({ status }) => {
        if (status === 'error') needSession(sound, false);
        report({ loaded: status === 'readyToPlay', failed: status === 'error' });
      }),
      player.addListener('playingChange', ({ isPlaying }) => {
        // An iPhone also reports a pause when the video has to wait for its file.
        if (isPlaying || player.status !== 'loading') needSession(sound, isPlaying);
        if (isPlaying && !player.muted) silenceOthers();
        keepOnLockScreen();
        report({ playing: isPlaying || beginsAgain() });
      }),
      player.addListener('timeUpdate', () => report({})),
      player.addListener('playToEnd', () => report({ finished: true })),
    ];
    player.timeUpdateEventInterval = 0.5;
    return () => {
      subscriptions.forEach((subscription) => subscription.remove());
      // Otherwise the player's timer would never stop in a browser.
      player.timeUpdateEventInterval = 0;
    };
  }, [player, sound]);

  return (
    <VideoView
      player={player}
      style={styles.video}
      contentFit={fit}
      nativeControls={controls}
      onFullscreenEnter={() => noteFullScreen(true)}
      onFullscreenExit={() => noteFullScreen(false)}
      // Android's default surface can't be cropped, and would be visible through other videos.
      surfaceType={layered ? 'textureView' : 'surfaceView'}
    />
  );
}

// In a browser, a video isn't stretched by setting only the four edges.
const styles = StyleSheet.create({ video: { width: '100%', height: '100%' } });
