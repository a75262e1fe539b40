import { StyleSheet, Text } from 'react-native';

import { PressArea } from '@/components/press/PressArea';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { player } from '@/core/music/player';
import { usePlayer } from '@/core/music/usePlayer';

export function MiniBar() {
  const { songs, index } = usePlayer();
  return (
    <PressArea onPress={() => player.open(true)} style={styles.bar}>
      <Text style={CommonStyle.fontRegular14White}>{songs[index]?.name}</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({ bar: { minHeight: 72 } });
