/*
 * Pages through the files of a post and plays a video only on the page in view. The pager reports
 * each page change, which updates `current` and so decides which page gets a player and which gets
 * a still.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Pager } from '@/components/list/Pager';
import { VideoPlayer } from '@/components/media/VideoPlayer';
import { VideoStill } from '@/components/media/VideoStill';
import { Picture, pictureAddress } from '@/components/picture/Picture';
import { Colors } from '@/components/theme/Colors';
import { height, moderateScale, width } from '@/components/theme/ScreenSizing';
import type { PostFile } from '@/core/records/posts';

import { isVideo } from '../media';

interface PostCarouselProps {
  files: PostFile[];
  /** The index of the file to begin with. */
  start?: number;
}

/** The files of a post, one on each page. Each file is shown whole. */
export function PostCarousel({ files, start = 0 }: PostCarouselProps) {
  // Falls back to the first file if `start` points at nothing: with 3 files, a `start` of 5 gives
  // 0.
  const first = files[start] ? start : 0;
  // Begins at the same page as the pager, so a video that is opened directly plays without a
  // swipe.
  const [current, setCurrent] = useState(first);
  return (
    <Pager
      pages={files}
      page={first}
      onPage={setCurrent}
      renderPage={(file, index) => {
        const label = `File ${index + 1} of ${files.length}`;
        // Files of type mkv go to the player even if `isVideo` doesn't accept them.
        if (!isVideo(file) && file.file_type !== 'mkv') {
          return <Picture source={file.image} fit="contain" label={label} style={styles.file} />;
        }
        return index === current ? (
          <VideoPlayer controls playing uri={pictureAddress(file.image)} style={styles.file} />
        ) : (
          <VideoStill path={file.image} fit="contain" label={label} style={styles.file} />
        );
      }}
      style={styles.ground}
    />
  );
}

const styles = StyleSheet.create({
  ground: { paddingVertical: moderateScale(5), backgroundColor: Colors.Common_BLACK },
  file: { width: '100%', height: Math.min(width, height * 0.7) },
});
