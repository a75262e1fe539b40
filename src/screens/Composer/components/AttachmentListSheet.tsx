/*
 * Lists the files of a post in a sheet of full height, where each can be removed and videos can be
 * played. The sheet keeps no state: every press goes to the caller with the file concerned, and
 * the list changes when the caller passes new `files`. The handle and the back button of the
 * header both close it through `onClose`.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import { Overlay } from '@/components/overlay/Overlay';
import { Header } from '@/components/page/Header';
import { PressArea } from '@/components/press/PressArea';
import { EmptyState } from '@/components/status/EmptyState';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { edges } from '@/components/theme/safeArea';
import { height, moderateScale } from '@/components/theme/ScreenSizing';

import type { Attachment } from '../attachments';
import { ImageViewForPost } from './ImageViewForPost';
import { RemoveButton } from './RemoveButton';

interface AttachmentListSheetProps {
  /**
   * Each `key` must be unique, because the list tells its rows apart by it.
   */
  files: Attachment[];
  onPlay: (file: Attachment) => void;
  onRemove: (file: Attachment) => void;
  onClose: () => void;
}

/** A sheet with all pictures and videos of a post, each with a button that removes it. */
export const AttachmentListSheet = ({
  files,
  onPlay,
  onRemove,
  onClose,
}: AttachmentListSheetProps) => (
  <Overlay place="sheet" pulledByHandle label="Edit" onClose={onClose}>
    <View style={styles.sheet}>
      <Header
        title="Edit"
        titleStyle={CommonStyle.pageHeadingBlack}
        color={Colors.Common_BLACK}
        onBack={onClose}
        style={styles.header}
      />
      <FlatList
        data={files}
        keyExtractor={({ key }) => key}
        renderItem={({ item, index }) => (
          <Row
            file={item}
            name={`${item.kind} ${index + 1}`}
            onPlay={() => onPlay(item)}
            onRemove={() => onRemove(item)}
          />
        )}
        ListEmptyComponent={<EmptyState text="There are no pictures or videos left." />}
        contentContainerStyle={styles.rows}
      />
    </View>
  </Overlay>
);

interface RowProps {
  file: Attachment;
  /**
   * Tells the buttons of the rows apart for screen readers. The number is the place among all
   * files, not among those of one kind: a picture followed by a video gives `picture 1` and `video
   * 2`.
   */
  name: string;
  onPlay: () => void;
  onRemove: () => void;
}

/**
 * The order matters: the play area covers the whole row, so the remove button has to come after it
 * to lie on top and receive its own presses. While the server is removing the file, the button is
 * disabled, so it can't be asked twice.
 */
const Row = ({ file, name, onPlay, onRemove }: RowProps) => (
  <View style={styles.row}>
    <ImageViewForPost file={file} />
    {file.kind === 'video' && (
      <PressArea quiet label={`Play ${name}`} onPress={onPlay} style={StyleSheet.absoluteFill} />
    )}
    <RemoveButton label={`Remove ${name}`} disabled={file.leaving} onPress={onRemove} />
  </View>
);

const styles = StyleSheet.create({
  sheet: { height, paddingTop: edges.top, backgroundColor: Colors.Common_White },
  header: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Colors.GREYCCCC },
  rows: { flexGrow: 1, gap: moderateScale(15), paddingBottom: edges.bottom },
  row: { height: moderateScale(300) },
});
