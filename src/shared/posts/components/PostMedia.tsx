import { Pressable, StyleSheet, View } from 'react-native';

import { moderateScale } from '@/components/theme/ScreenSizing';
import type { PostFile } from '@/core/records/posts';

import { isAudio } from '../media';
import { ImageViewForViewPost } from './ImageViewForViewPost';
import { MediaGrid, TILES } from './MediaGrid';
import { MorePostBackground } from './MorePostBackground';
import { PostItemAudio } from './PostItemAudio';

interface PostMediaProps {
  files: PostFile[];
  /** True while this post may play. Only one post in a list may. */
  playing: boolean;
  onPlay: () => void;
  /** Opens the files in full size, starting with one of them. */
  onOpen: (index: number) => void;
}

/** The pictures and videos of a post as tiles, or its sound. */
export function PostMedia({ files, playing, onPlay, onOpen }: PostMediaProps) {
  const [first] = files;
  if (files.length === 1 && isAudio(first)) {
    return (
      <View style={styles.sound}>
        <PostItemAudio
          path={first.image}
          mayPlay={playing}
          onPlay={onPlay}
          onDoubleTap={() => onOpen(0)}
        />
      </View>
    );
  }

  const tiles = files
    .slice(0, TILES)
    .map((file, index) =>
      index === TILES - 1 && files.length > TILES ? (
        <MorePostBackground
          key={index}
          file={file}
          more={files.length - TILES}
          onPress={() => onOpen(0)}
        />
      ) : (
        <ImageViewForViewPost
          key={index}
          file={file}
          label={`file ${index + 1} of ${files.length}`}
          mayPlay={playing}
          onPlay={onPlay}
          onOpen={() => onOpen(index)}
        />
      ),
    );
  return (
    // A press between the tiles opens the first file.
    <Pressable accessible={false} tabIndex={-1} onPress={() => onOpen(0)}>
      <MediaGrid tiles={tiles} height={moderateScale(300)} />
    </Pressable>
  );
}

const styles = StyleSheet.create({ sound: { paddingHorizontal: moderateScale(15) } });
