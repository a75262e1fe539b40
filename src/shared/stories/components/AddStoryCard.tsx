import { useIsFocused } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/components/Colors';
import { CommonStyle } from '@/components/CommonStyle';
import { Icon } from '@/components/Icon';
import { ImageAssets } from '@/components/ImageAssets';
import { Picture, pictureAddress } from '@/components/Picture';
import { PressArea } from '@/components/PressArea';
import type { Id } from '@/core/records/shape';
import { VideoPlayer } from '@/platform/VideoPlayer';

import { isVideo, type ShownFile, type Watchable } from '../stories';
import { cardStyle, StoryFace } from './StoryCard';

interface AddStoryCardProps {
  /** The member's portrait. */
  picture: string | undefined;
  own: Watchable | undefined;
  /** True while something lies over the feed. */
  covered: boolean;
  onWatch: (member: Id) => void;
  onAdd: () => void;
}

/** The member's own story, or the portrait while there is none, and the way to a new one. */
export const AddStoryCard = ({ picture, own, covered, onWatch, onAdd }: AddStoryCardProps) => (
  <View style={[cardStyle, styles.card]}>
    {own ? (
      <PressArea label="Your story" onPress={() => onWatch(own.user.user_id)} style={styles.face}>
        <StoryFace file={own.files[0]} />
        {isVideo(own.files[0]) && <SilentVideo file={own.files[0]} covered={covered} />}
      </PressArea>
    ) : (
      <Picture
        source={picture}
        placeholder={ImageAssets.profileWithoutRadius}
        style={styles.face}
      />
    )}
    <PressArea onPress={onAdd} style={own ? styles.add : styles.addAnywhere}>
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

/** Plays again and again while the feed can be seen. */
function SilentVideo({ file, covered }: { file: ShownFile; covered: boolean }) {
  const isFocused = useIsFocused();
  return (
    <>
      <VideoPlayer
        muted
        loop
        uri={pictureAddress(file.uri)}
        fit="cover"
        playing={isFocused && !covered}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.sign}>
        <Icon source={ImageAssets.videoIndicator} size={22} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: Colors.BottomLightGreyColor },
  face: { height: '65%' },
  add: { height: '35%' },
  addAnywhere: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end' },
  ground: { height: '35%', alignItems: 'center', justifyContent: 'center', gap: 4 },
  sign: { position: 'absolute', top: 6, right: 6 },
});
