/*
 * Draws the card of one member's story, which passes the member's id to `onPress`. The first file
 * fills it, and the gradient, the avatar and the name are laid over that in this order.
 * `StoryFace` and `cardStyle` are also used by `AddStoryCard`, so a change to either alters both
 * kinds of card.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text } from 'react-native';

import { VideoStill } from '@/components/media/VideoStill';
import { Avatar } from '@/components/picture/Avatar';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { Id } from '@/core/records/shape';
import { beginningOf } from '@/core/text/beginningOf';

import { isVideo, pictureOf, type ShownFile, type Watchable } from '../stories';

const LONGEST_NAME = 12;

/**
 * A name of 12 characters stays whole; with 13, `beginningOf` is asked for 11 and three dots
 * follow. The card's label still has the full name.
 */
const shortened = (name: string) =>
  name.length > LONGEST_NAME ? `${beginningOf(name, LONGEST_NAME - 1)}...` : name;

interface StoryCardProps {
  /**
   * `files` must not be empty, since `StoryFace` reads the type of the first one.
   */
  group: Watchable;
  onPress: (member: Id) => void;
}

/** Shows a member and the latest file of their story. */
export const StoryCard = ({ group: { user, files }, onPress }: StoryCardProps) => (
  <PressArea
    label={`Story of ${user.fullName}`}
    onPress={() => onPress(user.user_id)}
    style={cardStyle}
  >
    <StoryFace file={files[0]} />
    <LinearGradient colors={['transparent', '#121110']} style={styles.shade} />
    <Avatar source={pictureOf(user)} size={30} style={styles.author} />
    <Text numberOfLines={2} style={[CommonStyle.fontMedium12White, styles.name]}>
      {shortened(user.fullName)}
    </Text>
  </PressArea>
);

/** Fills a card with a picture, or with the first frame of a video. */
export const StoryFace = ({ file }: { file: ShownFile }) =>
  isVideo(file) ? (
    <VideoStill path={file.uri} style={styles.face} />
  ) : (
    <Picture source={file.uri} style={styles.face} />
  );

/**
 * `height` has to remain a number: `AddStoryCard` multiplies it as soon as its module loads.
 * `overflow` clips the face to the rounded corners.
 */
export const cardStyle = {
  width: moderateScale(110),
  height: moderateScale(170),
  borderWidth: 1,
  borderColor: Colors.GREYE9E9,
  borderRadius: 12,
  overflow: 'hidden',
} as const;

const styles = StyleSheet.create({
  face: { width: '100%', height: '100%' },
  shade: { position: 'absolute', right: 0, bottom: 0, left: 0, height: '50%' },
  author: { position: 'absolute', top: 8, left: 8, borderWidth: 2, borderColor: Colors.Common_Red },
  name: { position: 'absolute', right: 6, bottom: 8, left: 8 },
});
