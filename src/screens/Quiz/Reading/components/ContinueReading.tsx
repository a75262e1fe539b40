/*
 * Draws a pressable row that names a verse by its book, chapter and own name. It neither loads the
 * verse nor opens a screen itself; both are left to the caller.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { BibleVerse } from '@/core/records/bible';

interface ContinueReadingProps {
  /**
   * Its three names are joined into one line, such as "Genesis | Chapter 1 | Verse 3". A null or
   * undefined name would leave an empty place between the bars, as join writes it as empty text.
   */
  verse: BibleVerse;
  /**
   * Gets no argument, so the caller has to know which verse to open.
   */
  onPress: () => void;
}

/** The link to the verse that was read last. */
export const ContinueReading = ({ verse, onPress }: ContinueReadingProps) => (
  <PressArea onPress={onPress} style={styles.row}>
    <Picture source={ImageAssets.continueReading} style={styles.picture} />
    <View style={styles.texts}>
      <Text style={CommonStyle.fontMedium14Grey}>Continue Reading</Text>
      <Text style={CommonStyle.fontRegular12Grey}>
        {[verse.book_name, verse.chapter_name, verse.name].join(' | ')}
      </Text>
    </View>
    <Icon source={ImageAssets.moveForward} size={20} color={Colors.Common_Red} />
  </PressArea>
);

/**
 * `texts` takes the width that the picture and the arrow leave, so long names wrap there.
 */
const styles = StyleSheet.create({
  row: {
    ...inRow(12),
    paddingVertical: moderateScale(10),
    paddingHorizontal: moderateScale(15),
    borderTopWidth: 1,
    borderTopColor: Colors.LineGreyColor,
  },
  picture: { width: moderateScale(56), height: moderateScale(56), borderRadius: moderateScale(8) },
  texts: { flex: 1, gap: moderateScale(3) },
});
