/*
 * Stacks three layers: the video, a press area that fills it and shows or hides the buttons, and
 * the buttons themselves. `useVideo` supplies the player's props and the playback state, which the
 * buttons read and change through `seekTo`, `playOrPause` and `tryAgain`. `useFading` decides from
 * the playing state and the touches whether the buttons are visible, and that sets both their
 * opacity and whether they can be pressed. Full screen belongs to the parent, which gets requests
 * through `onTurn` and answers with `isFull`.
 */
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, Animated, StyleSheet, Text, View } from 'react-native';

import { Icon } from '../picture/Icon';
import { ImageAssets, Pictures, type PictureSource } from '../picture/ImageAssets';
import { PressArea } from '../press/PressArea';
import { Failure } from '../status/Failure';
import { playingTime } from '../text/playingTime';
import { Colors } from '../theme/Colors';
import { CommonStyle, inRow } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';
import { SeekBar } from './SeekBar';
import { useFading } from './useFading';
import { useVideo } from './useVideo';
import { VideoPlayer } from './VideoPlayer';

/** How many seconds the buttons jump forwards or back. */
const JUMP = 10;

interface SteeredVideoProps {
  uri: string;
  title: string;
  /** Called by an arrow before the title. Without it there is no arrow. */
  onBack?: () => void;
  isFull: boolean;
  /**
   * Switches in both directions, so code that wants only one of them has to check `isFull` first.
   */
  onTurn: () => void;
}

/** A video with the app's own buttons on it. */
export function SteeredVideo({ uri, title, onBack, isFull, onTurn }: SteeredVideoProps) {
  // `round` is the key of `VideoPlayer`: when it changes, React drops the old player and mounts a
  // fresh one for the same address.
  const { player, round, ...video } = useVideo(uri);
  const { seconds, length, playing, seekTo } = video;
  // While `playing` is false, `isShown` stays true whatever the person taps, so a paused video
  // keeps its buttons.
  const buttons = useFading(playing);
  // For each row of buttons too. Otherwise a browser would let the person press them while they are hidden.
  const reach = buttons.isShown ? 'box-none' : 'none';
  const isFocused = useIsFocused();
  // Calls the latest `onTurn` without making it a dependency. Otherwise a new function from the
  // parent could run the effect again before `isFull` has changed, and the second call would turn
  // full screen back on.
  const leaveFullScreen = useEffectEvent(onTurn);
  useEffect(() => {
    // Another screen has opened, for example after a tap on a push message.
    if (isFull && !isFocused) leaveFullScreen();
  }, [isFull, isFocused]);

  // Later layers lie above earlier ones. With `box-none`, a touch between the buttons falls
  // through to the press area, while a touch on a button bubbles up to `buttons.show` and restarts
  // the timer. Only a mouse shows the buttons by moving: a finger that slips a little would show
  // them just before its tap hides them again. The seek bar's wrapper stays while `length` is 0,
  // which keeps the button for full screen at the right edge.
  return (
    <View
      style={CommonStyle.displayFlex}
      onPointerMove={({ nativeEvent }) => nativeEvent.pointerType === 'mouse' && buttons.show()}
    >
      <VideoPlayer key={round} {...player} long uri={uri} style={StyleSheet.absoluteFill} />
      <PressArea
        quiet
        label={buttons.isShown ? 'Hide buttons' : 'Show buttons'}
        onPress={buttons.turn}
        // An iPhone's screen reader would touch the middle, where the button for play and pause is.
        onAccessibilityTap={buttons.turn}
        style={StyleSheet.absoluteFill}
      />
      <Animated.View
        style={[styles.buttons, { opacity: buttons.opacity }]}
        pointerEvents={reach}
        onFocus={buttons.show}
        onTouchStart={buttons.show}
        onTouchMove={buttons.show}
        onKeyDownCapture={buttons.show}
      >
        <View style={styles.bar} pointerEvents={reach}>
          {onBack && (
            <PressArea label="Back" onPress={onBack} style={styles.small}>
              <Icon source={ImageAssets.back} size={24} color={Colors.Common_White} />
            </PressArea>
          )}
          <Text role="heading" numberOfLines={1} style={styles.title}>
            {title}
          </Text>
        </View>

        {video.failed ? (
          <Failure inline dark text="This video could not be played." onRetry={video.tryAgain} />
        ) : (
          <View style={styles.middle} pointerEvents={reach}>
            <RoundButton
              label={`Back ${JUMP} seconds`}
              picture={Pictures.video_back}
              onPress={() => seekTo(seconds - JUMP)}
            >
              {JUMP}
            </RoundButton>
            <PlayButton {...video} />
            <RoundButton
              label={`Ahead ${JUMP} seconds`}
              picture={Pictures.video_ahead}
              onPress={() => seekTo(seconds + JUMP)}
            >
              {JUMP}
            </RoundButton>
          </View>
        )}

        <View style={styles.bar} pointerEvents={reach}>
          <Text style={styles.time}>{playingTime(seconds)}</Text>
          <View style={CommonStyle.displayFlex}>
            {length > 0 && (
              <SeekBar seconds={seconds} length={length} onSeek={seekTo} color={Colors.NEW_RED} />
            )}
          </View>
          {length > 0 && <Text style={styles.time}>{playingTime(length)}</Text>}
          <PressArea
            label={isFull ? 'Leave full screen' : 'Full screen'}
            onPress={onTurn}
            style={styles.small}
          >
            <Icon
              source={isFull ? Pictures.small_screen : Pictures.full_screen}
              size={22}
              color={Colors.Common_White}
            />
          </PressArea>
        </View>
      </Animated.View>
    </View>
  );
}

/**
 * Picked from the hook's result, so that the types follow `useVideo` when it changes.
 */
type PlayButtonProps = Pick<
  ReturnType<typeof useVideo>,
  'playing' | 'isLoading' | 'hasEnded' | 'playOrPause'
>;

/** The button for play and pause. It shows a spinner while the video loads, but can be pressed then too. */
function PlayButton({ playing, isLoading, hasEnded, playOrPause }: PlayButtonProps) {
  // Loading counts as on: with `playing` false and `isLoading` true, the label is "Pause" and the
  // spinner takes the icon's place. `hasEnded` outranks both, so the label is then "Play again" in
  // any case.
  const isOn = playing || isLoading;
  const picture = isOn ? Pictures.album_pause : ImageAssets.albumPlay;
  return (
    <RoundButton
      large
      label={hasEnded ? 'Play again' : isOn ? 'Pause' : 'Play'}
      picture={hasEnded ? Pictures.video_back : picture}
      busy={isLoading}
      onPress={playOrPause}
    />
  );
}

interface RoundButtonProps {
  label: string;
  picture: PictureSource;
  large?: boolean;
  /**
   * Replaces the icon by a spinner and tells screen readers, but doesn't block `onPress`.
   */
  busy?: boolean;
  onPress: () => void;
  /** Shown on the icon. */
  children?: ReactNode;
}

/**
 * The children lie on top of the icon, as their style is absolute and the press area centres them.
 * Their size ignores the phone's font setting, because larger digits would outgrow the icon. The
 * check against `undefined` lets a 0 be shown too.
 */
function RoundButton({ label, picture, large, busy, onPress, children }: RoundButtonProps) {
  return (
    <PressArea
      label={label}
      aria-busy={busy}
      onPress={onPress}
      style={[styles.round, large && styles.large]}
    >
      {busy ? (
        <ActivityIndicator size="large" color={Colors.Common_White} />
      ) : (
        <Icon source={picture} size={large ? 32 : 28} color={Colors.Common_White} />
      )}
      {children !== undefined && (
        <Text allowFontScaling={false} style={styles.number}>
          {children}
        </Text>
      )}
    </PressArea>
  );
}

/**
 * Half the side as the radius makes a square round: 48 gives a radius of 24. `large` follows
 * `round` in the style list, so its 64 and 32 replace these values and the colour stays.
 */
const circle = (side: number) => ({ width: side, height: side, borderRadius: side / 2 });

const styles = StyleSheet.create({
  buttons: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'space-between',
    backgroundColor: Colors.Common_BLACK_25,
  },
  bar: {
    ...inRow(6),
    minHeight: 44,
    paddingHorizontal: moderateScale(12),
  },
  small: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  title: { ...CommonStyle.fontMedium16White, flex: 1 },
  time: CommonStyle.fontRegular12White,
  middle: { ...inRow(30), justifyContent: 'center' },
  round: {
    ...circle(48),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.Common_BLACK_50,
  },
  large: circle(64),
  number: {
    position: 'absolute',
    fontFamily: 'RobotoMedium',
    fontSize: 9,
    color: Colors.Common_White,
  },
});
