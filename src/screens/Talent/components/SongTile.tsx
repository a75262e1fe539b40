/*
 * Shows the field in one of two states: without a `song` it is a tile to press, and with one it is
 * the file's name with a button to remove it. It holds no file and starts no upload. `onPick` and
 * `onRemove` only tell the owner, and the field changes when the owner passes another `song`.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { FilePart } from '@/platform/files/files';

/**
 * Used as the heading, the group's accessible name and the text of the empty tile.
 */
const TITLE = 'Upload Music';

interface SongTileProps {
  song?: FilePart;
  /**
   * Can be pressed only while there is no song, so a member removes the old one before picking
   * another.
   */
  onPick: () => void;
  onRemove: () => void;
}

/** The field for a singer's song, which is uploaded with the form. */
export const SongTile = ({ song, onPick, onRemove }: SongTileProps) => (
  <View role="group" aria-label={TITLE} style={styles.field}>
    <Text role="heading" style={CommonStyle.fontMedium15White}>
      {TITLE}
    </Text>
    {song ? (
      <View style={[styles.frame, styles.picked]}>
        <Picture source={ImageAssets.mp3} fit="contain" style={styles.picture} />
        <Text numberOfLines={2} style={[CommonStyle.fontMedium14White, styles.name]}>
          {song.name}
        </Text>
        <PressArea label="Remove music" onPress={onRemove} style={styles.remove}>
          <Icon source={Pictures.close_without_border} size={11} color={Colors.Common_Red} />
        </PressArea>
      </View>
    ) : (
      <PressArea onPress={onPick} style={[styles.frame, styles.tile]}>
        <Icon source={ImageAssets.uploadIcon} size={28} />
        <Text style={CommonStyle.fontRegular14White}>{TITLE}</Text>
      </PressArea>
    )}
  </View>
);

/**
 * Both states share `frame`, whose least height keeps the form from jumping when a song is picked.
 * Before scaling, the picked state needs 64 for the picture, 24 for padding and 2 for the border,
 * which is 90 and fits into 96.
 */
const styles = StyleSheet.create({
  field: { gap: moderateScale(10) },
  frame: {
    minHeight: moderateScale(96),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: moderateScale(8),
    borderColor: Colors.White_Opacity_68,
  },
  tile: { alignItems: 'center', justifyContent: 'center', gap: moderateScale(8) },
  picked: { ...inRow(12), padding: moderateScale(12) },
  picture: { width: moderateScale(64), height: moderateScale(64) },
  name: { flex: 1 },
  remove: {
    alignSelf: 'flex-start',
    padding: moderateScale(7),
    borderRadius: moderateScale(13),
    backgroundColor: Colors.Common_White,
  },
});
