/*
 * Shows one video of a form in two stages, driven entirely by the upload state that the caller
 * passes in. Without a video there is a tile that calls `pick`. Once `upload.video` is set,
 * `Picked` replaces the tile with a still, the progress and the buttons for `clear` and `send`.
 * When `clear` empties the video, the tile comes back.
 */
import { StyleSheet, Text, View } from 'react-native';

import { VideoStill } from '@/components/media/VideoStill';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { ButtonComp } from '@/components/press/ButtonComp';
import { PressArea } from '@/components/press/PressArea';
import { Progress } from '@/components/status/Progress';
import { ProgressLine } from '@/components/status/ProgressLine';
import { LiveText } from '@/components/text/LiveText';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale, textBoxScale } from '@/components/theme/ScreenSizing';
import type { useVideoUpload } from '@/core/hooks/useVideoUpload';

interface VideoUploadCardProps {
  title: string;
  /** Explains which videos can be uploaded. */
  hint?: string;
  /**
   * The form calls the hook and hands over its result, so it can read `mediaId` from the same
   * state that is shown here.
   */
  upload: ReturnType<typeof useVideoUpload>;
}

/**
 * The field of a form in which a video is chosen and uploaded, for a dark background. It shows the progress.
 */
export const VideoUploadCard = ({ title, hint, upload }: VideoUploadCardProps) => (
  <View role="group" aria-label={title} style={styles.field}>
    <Text role="heading" style={CommonStyle.fontMedium15White}>
      {title}
    </Text>
    {hint !== undefined && <Text style={CommonStyle.fontRegular13White}>{hint}</Text>}
    {upload.video ? (
      <Picked upload={upload} uri={upload.video.uri} />
    ) : (
      <PressArea onPress={upload.pick} style={[styles.frame, styles.tile]}>
        <Icon source={ImageAssets.uploadIcon} size={28} />
        <Text style={CommonStyle.fontRegular14White}>Upload</Text>
      </PressArea>
    )}
  </View>
);

/**
 * The order of the checks decides which text wins. With `percent` 100 and a `mediaId`, the video
 * counts as uploaded; with `percent` 40 and no `mediaId`, it is uploading, even if `busy` is true
 * too. A failure appears once there is no `mediaId`, `percent` is 0 and nothing is busy.
 */
function stateOf({ busy, percent, mediaId, failure }: VideoUploadCardProps['upload']): string {
  if (mediaId !== undefined) return 'Video uploaded succesfully.';
  if (percent > 0) return 'Uploading ...';
  if (busy) return 'Preparing ...';
  return failure ?? 'Press upload video button.';
}

interface PickedProps extends Pick<VideoUploadCardProps, 'upload'> {
  /**
   * Passed separately because `upload.video` may be missing in the type, and the card has already
   * checked it.
   */
  uri: string;
}

/**
 * While `busy` is true, both buttons are gone, so the video can't be removed or sent a second time
 * from here. After the upload, `mediaId` keeps the send button away, but the video can still be
 * removed.
 */
function Picked({ upload, uri }: PickedProps) {
  const { busy, percent, mediaId } = upload;
  return (
    <View style={[styles.frame, styles.card]}>
      <View style={styles.preview}>
        <VideoStill path={uri} style={styles.still} />
        {!busy && (
          <PressArea label="Remove video" onPress={upload.clear} style={styles.remove}>
            <Icon source={Pictures.close_without_border} size={11} color={Colors.Common_Red} />
          </PressArea>
        )}
      </View>
      <View style={styles.state}>
        {percent > 0 && (
          <Progress label="Uploaded" percent={percent} style={styles.bar}>
            <Text style={CommonStyle.fontMedium14White}>{percent} %</Text>
            <ProgressLine part={percent / 100} />
          </Progress>
        )}
        <LiveText style={[CommonStyle.fontRegular13White, styles.text]}>{stateOf(upload)}</LiveText>
        {!busy && mediaId === undefined && (
          <ButtonComp title="Upload Video" onPress={upload.send} />
        )}
      </View>
    </View>
  );
}

/**
 * Shared by the empty tile and the chosen video, so the field doesn't become lower than this when
 * one replaces the other.
 */
const HEIGHT = moderateScale(130);

const styles = StyleSheet.create({
  field: { gap: moderateScale(10) },
  frame: {
    minHeight: HEIGHT,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: moderateScale(8),
    borderColor: Colors.White_Opacity_68,
  },
  tile: { alignItems: 'center', justifyContent: 'center', gap: moderateScale(8) },
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: moderateScale(12),
    padding: moderateScale(10),
  },
  preview: { flexGrow: 2, flexBasis: moderateScale(90) },
  still: { flex: 1, minHeight: moderateScale(108), borderRadius: moderateScale(6) },
  remove: {
    position: 'absolute',
    top: moderateScale(-4),
    right: moderateScale(-4),
    padding: moderateScale(7),
    borderRadius: moderateScale(13),
    backgroundColor: Colors.Common_White,
  },
  // Large text needs the whole width.
  state: {
    flexGrow: 3,
    flexBasis: textBoxScale(140),
    justifyContent: 'center',
    gap: moderateScale(8),
  },
  bar: { alignItems: 'center', gap: moderateScale(6) },
  text: { textAlign: 'center' },
});
