/*
 * Draws one picture or video of a post as a tile that fills its parent. A video without a file
 * part gets its still from the video's address. Everything else shows the picture stored on the
 * attachment, which for a newly picked video arrives only after a still has been made. The play
 * sign is left out when the tile shows a count of further files.
 */
import { StyleSheet, View } from 'react-native';

import { VideoStill } from '@/components/media/VideoStill';
import { Pictures } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { Colors } from '@/components/theme/Colors';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { MoreFiles } from '@/shared/posts/components/MoreFiles';

import type { Attachment } from '../attachments';

interface ImageViewForPostProps {
  file: Attachment;
  /** The number of files without a tile of their own. */
  more?: number;
}

/** A tile with a picture, or with the first frame of a video. */
export const ImageViewForPost = ({ file, more = 0 }: ImageViewForPostProps) => (
  <View style={[styles.tile, styles.ground, file.leaving && styles.leaving]}>
    {file.kind === 'video' && !file.part ? (
      <VideoStill path={file.address} style={styles.tile} />
    ) : (
      <Picture source={file.picture} style={styles.tile} />
    )}
    {file.kind === 'video' && more === 0 && (
      <View style={styles.centre}>
        <Picture source={Pictures.video_play} fit="contain" style={styles.play} />
      </View>
    )}
    {more > 0 && <MoreFiles more={more} />}
  </View>
);

/**
 * The leaving style dims a tile while the server is being asked to remove its file.
 */
const styles = StyleSheet.create({
  tile: { flex: 1 },
  ground: { backgroundColor: Colors.LineGreyColor },
  leaving: { opacity: 0.4 },
  centre: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  play: { width: moderateScale(44), height: moderateScale(44) },
});
