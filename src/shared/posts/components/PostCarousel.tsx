import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pager } from '@/components/list/Pager';
import { VideoStill } from '@/components/media/VideoStill';
import { Picture, pictureAddress } from '@/components/picture/Picture';
import { Colors } from '@/components/theme/Colors';
import { height, moderateScale, width } from '@/components/theme/ScreenSizing';
import type { PostFile } from '@/core/records/posts';
import { VideoPlayer } from '@/platform/VideoPlayer';

import { isVideo } from '../media';

interface PostCarouselProps {
  files: PostFile[];
  /** The index of the file to begin with. */
  start?: number;
}

/** The files of a post, one on each page. Each file is shown whole. */
export function PostCarousel({ files, start = 0 }: PostCarouselProps) {
  const first = files[start] ? start : 0;
  const [current, setCurrent] = useState(first);
  return (
    <Pager
      pages={files}
      page={first}
      onPage={setCurrent}
      renderPage={(file, index) => {
        const label = `File ${index + 1} of ${files.length}`;
        if (!isVideo(file) && file.file_type !== 'mkv') {
          return <Picture source={file.image} fit="contain" label={label} style={styles.file} />;
        }
        return index === current ? (
          <FullVideo path={file.image} />
        ) : (
          <VideoStill path={file.image} fit="contain" label={label} style={styles.file} />
        );
      }}
      style={styles.ground}
    />
  );
}

/** A video with controls. It starts when it is shown, and pauses when another screen opens. */
function FullVideo({ path }: { path: string }) {
  const [playing, setPlaying] = useState(true);
  useFocusEffect(useCallback(() => () => setPlaying(false), []));
  return (
    <View style={styles.file}>
      <VideoPlayer controls uri={pictureAddress(path)} playing={playing} style={styles.file} />
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { paddingVertical: moderateScale(5), backgroundColor: Colors.Common_BLACK },
  file: { width: '100%', height: Math.min(width, height * 0.7) },
});
