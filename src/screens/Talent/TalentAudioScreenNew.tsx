/*
 * Sets up the stage once from the link in the route and feeds both halves of the page from it. The
 * player gets the song and picture of the stage's talent, and the audience below gets the whole
 * stage, so both parts show the same talent.
 */
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { GradientWrapper } from '@/components/theme/GradientWrapper';

import { Audience, type PlayerProps } from './components/Audience';
import { AudioPlayer } from './components/AudioPlayer';
import { performanceOf, pictureOf } from './data';
import { useStage } from './useStage';

/** Plays a singer's song. Other songs are listed below the player. */
export function TalentAudioScreenNew({ route, listsAll }: PlayerProps) {
  const stage = useStage(route.params.link);
  return (
    <GradientWrapper>
      <AudioPlayer song={performanceOf(stage.talent)} img={pictureOf(stage.talent)} />
      <View style={styles.audience}>
        <Audience {...stage} listsAll={listsAll} />
      </View>
    </GradientWrapper>
  );
}

const styles = StyleSheet.create({ audience: { flex: 1, backgroundColor: Colors.Common_White } });
