import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/components/Colors';
import { CommonStyle } from '@/components/CommonStyle';
import { Picture } from '@/components/Picture';
import { PressArea } from '@/components/PressArea';
import type { PostFile } from '@/core/records/posts';

import { isVideo, posterOf } from '../media';

interface MorePostBackgroundProps {
  file: PostFile;
  /** How many files aren't shown. */
  more: number;
  onPress: () => void;
}

/** The last tile of a post that has more files than tiles. */
export function MorePostBackground({ file, more, onPress }: MorePostBackgroundProps) {
  return (
    <PressArea quiet label={`${more} more files`} onPress={onPress} style={styles.tile}>
      <Picture source={isVideo(file) ? posterOf(file.image) : file.image} style={styles.tile} />
      <View style={styles.cover}>
        <Text style={[CommonStyle.fontRegular20White, styles.count]}>+ {more}</Text>
      </View>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  tile: { flex: 1 },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.Common_BLACK_70,
  },
  count: { fontSize: 24 },
});
