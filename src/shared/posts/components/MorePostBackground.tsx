/*
 * Shows one file as a still or a picture and lays the count of hidden files over it. The file
 * itself counts as shown: `PostMedia` gives a post with 8 files 5 tiles, so `more` is 3.
 */
import { StyleSheet } from 'react-native';

import { VideoStill } from '@/components/media/VideoStill';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import type { PostFile } from '@/core/records/posts';

import { isVideo } from '../media';
import { MoreFiles } from './MoreFiles';

interface MorePostBackgroundProps {
  file: PostFile;
  /** How many files aren't shown. */
  more: number;
  onPress: () => void;
}

/** The last tile of a post that has more files than tiles. */
export function MorePostBackground({ file, more, onPress }: MorePostBackgroundProps) {
  // `MoreFiles` has to come last, because it fills the tile absolutely and is drawn over whatever
  // precedes it.
  return (
    <PressArea quiet label={`${more} more files`} onPress={onPress} style={styles.tile}>
      {isVideo(file) ? (
        <VideoStill path={file.image} style={styles.tile} />
      ) : (
        <Picture source={file.image} style={styles.tile} />
      )}
      <MoreFiles more={more} />
    </PressArea>
  );
}

const styles = StyleSheet.create({ tile: { flex: 1 } });
