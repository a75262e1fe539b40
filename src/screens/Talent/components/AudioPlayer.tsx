/*
 * Shows a song's picture with the playing time, and over it a back button and a button that plays
 * or pauses. The sound itself is run by `useClip`. This component adds only the member's wish to
 * hear something, which is kept when `song` changes.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useClip } from '@/components/media/useClip';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { Poster } from '@/components/picture/Poster';
import { PressArea } from '@/components/press/PressArea';
import { playingTime } from '@/components/text/playingTime';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

interface AudioPlayerProps {
  /** The full address of the sound. */
  song: string;
  /** The path of the picture on the server. */
  img: string;
}

/** Plays a song. When `song` changes, the new one starts at once, unless the member has paused. */
export function AudioPlayer({ song, img }: AudioPlayerProps) {
  const [isWanted, setWanted] = useState(true);
  const { seconds, length, playing, loaded, failed, turn } = useClip(song, { atOnce: isWanted });
  // While a wanted song is still loading, the button already shows Pause. Once it has loaded or
  // failed, `playing` alone decides, so after a failure the button shows Play although `isWanted`
  // can still be true.
  const isOn = playing || (isWanted && !loaded && !failed);
  const navigation = useNavigation();
  // Both calls negate `isOn`, which is what the button shows. Negating `isWanted` would go wrong
  // after a failure: it can still be true there, and a tap on Play would turn it off. `turn` acts
  // on the present clip, and `isWanted` reaches the next one through `atOnce`.
  const playOrPause = () => {
    setWanted(!isOn);
    turn(!isOn);
  };
  return (
    <View>
      <Poster source={img} style={styles.stage}>
        <Text style={CommonStyle.fontMedium14White}>
          {`${playingTime(seconds)} / ${playingTime(length)}`}
        </Text>
      </Poster>
      <View style={styles.buttons}>
        <PressArea label="Back" onPress={navigation.goBack} style={styles.round}>
          <Icon source={ImageAssets.back} size={24} color={Colors.Common_White} />
        </PressArea>
        <PressArea label={isOn ? 'Pause' : 'Play'} onPress={playOrPause} style={styles.round}>
          <Icon
            source={isOn ? Pictures.album_pause : ImageAssets.albumPlay}
            size={20}
            color={Colors.Common_White}
          />
        </PressArea>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { width: '100%', aspectRatio: 16 / 9 },
  buttons: {
    position: 'absolute',
    top: moderateScale(10),
    left: moderateScale(10),
    right: moderateScale(10),
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  round: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: Colors.Common_BLACK_25,
  },
});
