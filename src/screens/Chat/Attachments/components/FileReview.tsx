/*
 * Shows the picked files full screen, one per page, so that they can be looked at, removed or
 * sent. The parent owns the list of files, and only the current page number is kept here. Removing
 * a file releases it and reports the shorter list, while closing and sending are left to the
 * parent. Each page is drawn by the file's media type, with a plain card for anything that is
 * neither a picture nor a video.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Pager } from '@/components/list/Pager';
import { VideoPlayer } from '@/components/media/VideoPlayer';
import { Overlay } from '@/components/overlay/Overlay';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets, Pictures, type PictureSource } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { edges } from '@/components/theme/safeArea';
import { moderateScale, width } from '@/components/theme/ScreenSizing';
import { releaseFile } from '@/platform/files/files';
import type { PickedFile } from '@/platform/picking/pickMedia';

import { sizeOf } from '../attachments';

interface FileReviewProps {
  files: PickedFile[];
  /** Gets the files that remain after one was removed. */
  onChange: (files: PickedFile[]) => void;
  onSend: () => void;
  /**
   * Called by the back button, by the overlay, and when the last file is removed. The parent must
   * release the files that are left, as AttachButtons does.
   */
  onClose: () => void;
}

/** Shows files before they are sent, each on a page of its own. */
export function FileReview({ files, onChange, onSend, onClose }: FileReviewProps) {
  // Counts from zero, so the bar adds one for display. It must stay below the number of files,
  // because remove reads the file at this index.
  const [page, setPage] = useState(0);

  const remove = () => {
    const rest = files.filter((_file, index) => index !== page);
    // The last file isn't released here, because onClose gives up the whole list, which still
    // contains it. Releasing it here as well would do so twice.
    if (rest.length === 0) return onClose();
    releaseFile(files[page].uri);
    onChange(rest);
    // Keeps the page within the shorter list. Removing the last of three files (page 2) leaves
    // two, so the page becomes 1. Removing the first keeps page 0, which then shows the next file.
    setPage(Math.min(page, rest.length - 1));
  };

  return (
    <Overlay place="full" backdrop={Colors.Common_BLACK} label="Before sending" onClose={onClose}>
      <View style={styles.page}>
        <View style={styles.bar}>
          <RoundButton picture={ImageAssets.back} label="Back" onPress={onClose} />
          {files.length > 1 && (
            <Text style={CommonStyle.fontMedium14White}>
              {page + 1} of {files.length}
            </Text>
          )}
          <RoundButton picture={Pictures.delete} label="Remove" onPress={remove} />
        </View>
        <Pager
          pages={files}
          keyOf={({ uri }) => uri}
          page={page}
          onPage={setPage}
          renderPage={(file, index) => <FilePage file={file} inView={index === page} />}
          style={styles.files}
        />
        <View style={[styles.bar, styles.end]}>
          <RoundButton picture={Pictures.send_red} label="Send" onPress={onSend} />
        </View>
      </View>
    </Overlay>
  );
}

/**
 * The media type decides the view by its prefix, so "image/png" is shown as a picture and
 * "application/pdf" falls through to the card with type, name and size.
 */
function FilePage({ file, inView }: { file: PickedFile; inView: boolean }) {
  const { uri, name, type, size } = file;
  if (type.startsWith('image/')) {
    return <Picture source={uri} fit="contain" label={name} style={styles.file} />;
  }
  if (type.startsWith('video/')) {
    // The video pauses when its page is left. It never starts by itself.
    const playing = inView ? undefined : false;
    return <VideoPlayer controls uri={uri} playing={playing} style={styles.file} />;
  }
  return (
    <View style={styles.document}>
      <Icon source={Pictures.circle_icon_document} size={72} />
      <Text style={[CommonStyle.fontRegular12White, styles.detail]}>{type}</Text>
      <Text numberOfLines={6} style={[CommonStyle.fontMedium20White, styles.name]}>
        {name}
      </Text>
      <Text style={[CommonStyle.fontRegular12White, styles.detail]}>{sizeOf(size)}</Text>
    </View>
  );
}

interface RoundButtonProps {
  picture: PictureSource;
  label: string;
  onPress: () => void;
}

/**
 * The icon has no text, so the label is what tells a screen reader the button's purpose.
 */
const RoundButton = ({ picture, label, onPress }: RoundButtonProps) => (
  <PressArea once label={label} onPress={onPress} style={styles.round}>
    <Icon source={picture} size={22} color={Colors.Common_Red} />
  </PressArea>
);

/**
 * The radius of round is half its side of 48, which makes a circle. In detail, the hidden overflow
 * lets the rounded corners clip the text's background.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    paddingTop: edges.top,
    paddingBottom: edges.bottom,
    backgroundColor: Colors.Common_BLACK,
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: moderateScale(14),
  },
  end: { justifyContent: 'flex-end' },
  files: { flex: 1 },
  file: { width, flex: 1 },
  document: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(18),
    margin: moderateScale(14),
    padding: moderateScale(20),
    borderRadius: moderateScale(20),
    backgroundColor: Colors.TabActivate,
  },
  name: { textAlign: 'center' },
  detail: {
    paddingHorizontal: moderateScale(12),
    paddingVertical: moderateScale(5),
    borderRadius: moderateScale(8),
    backgroundColor: Colors.White_Opacity_10,
    overflow: 'hidden',
    textAlign: 'center',
  },
  round: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: Colors.Common_White,
  },
});
