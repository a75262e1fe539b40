/*
 * Draws the card through which members watch and add to their own story. With a story, the upper
 * 65% shows its first file and opens it through `onWatch`, while the strip below calls `onAdd`.
 * Without one, the profile picture fills that upper part and the add button lies over the whole
 * card. A video's still stays mounted beneath the muted player, so there is a picture whenever the
 * player renders nothing.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { lazy, Suspense } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture, pictureAddress } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import type { Id } from '@/core/records/shape';
import { untilLoaded } from '@/platform/system/untilLoaded';

import { isVideo, type Watchable } from '../stories';
import { cardStyle, StoryFace } from './StoryCard';

/**
 * The player's module is requested only when the first file is a video. `Suspense` has no
 * fallback, so the still remains visible during loading.
 */
const SilentVideo = lazy(() => untilLoaded(() => import('./SilentVideo')));

interface AddStoryCardProps {
  /** The member's profile picture. */
  picture: string | undefined;
  /**
   * Undefined without a story. Otherwise `files` needs at least one entry, because `files[0]` is
   * read unchecked; `watchable` leaves out members without files.
   */
  own: Watchable | undefined;
  /** True while something covers the feed. */
  covered: boolean;
  onWatch: (member: Id) => void;
  onAdd: () => void;
}

/** The member's own story, or their profile picture if there is none, with a button to add a story. */
export const AddStoryCard = ({ picture, own, covered, onWatch, onAdd }: AddStoryCardProps) => (
  <View style={[cardStyle, styles.card]}>
    {own ? (
      <PressArea label="Your story" onPress={() => onWatch(own.user.user_id)} style={styles.face}>
        <StoryFace file={own.files[0]} />
        {isVideo(own.files[0]) && (
          <>
            <Suspense>
              <SilentVideo uri={pictureAddress(own.files[0].uri)} covered={covered} />
            </Suspense>
            <View style={styles.sign}>
              <Icon source={ImageAssets.videoIndicator} size={22} />
            </View>
          </>
        )}
      </PressArea>
    ) : (
      <Picture
        source={picture}
        placeholder={ImageAssets.profileWithoutRadius}
        style={styles.face}
      />
    )}
    {/* Until the member has a story, the whole card is the button. */}
    <PressArea onPress={onAdd} style={[styles.add, { top: own ? FACE : 0 }]}>
      <LinearGradient
        colors={[Colors.GRADIENT_COLOR1, Colors.GRADIENT_COLOR2]}
        style={styles.ground}
      >
        <Icon source={ImageAssets.plusIconWhite} size={22} />
        <Text style={CommonStyle.fontMedium12White}>Add Story</Text>
      </LinearGradient>
    </PressArea>
  </View>
);

/**
 * Splits the card between the face and the button's strip: a height of 170 gives 110.5 and 59.5.
 * The component may use it above this line because it reads it only when rendering.
 */
const FACE = cardStyle.height * 0.65;

const styles = StyleSheet.create({
  card: { backgroundColor: Colors.BottomLightGreyColor },
  face: { height: FACE, overflow: 'hidden' },
  sign: { position: 'absolute', top: 6, right: 6 },
  add: { position: 'absolute', right: 0, bottom: 0, left: 0, justifyContent: 'flex-end' },
  ground: {
    height: cardStyle.height - FACE,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
});
