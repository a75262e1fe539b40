import { StyleSheet, Text, View } from 'react-native';

import { Pictures } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { lengthLabel } from '@/components/text/playingTime';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale, width } from '@/components/theme/ScreenSizing';
import type { WatchContent } from '@/core/records/watch';

import { stillOf, watchVideo } from '../data';

/** A video in a row of the home. */
export function VideoCard({ content }: { content: WatchContent }) {
  const length = lengthLabel(content.length);
  return (
    <PressArea onPress={() => watchVideo(content)} style={styles.card}>
      <View>
        <Picture
          source={stillOf(content)}
          placeholder={Pictures.dummy_wallimage}
          style={styles.picture}
        />
        {length !== '' && <Text style={styles.length}>{length}</Text>}
      </View>
      <Text numberOfLines={2} style={CommonStyle.fontMedium13White}>
        {content.main_title}
      </Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  card: { width: width / 3, gap: moderateScale(7) },
  picture: { width: '100%', aspectRatio: 4 / 5, borderRadius: moderateScale(10) },
  length: {
    ...CommonStyle.fontRegular11White,
    position: 'absolute',
    right: moderateScale(6),
    bottom: moderateScale(6),
    paddingHorizontal: moderateScale(6),
    paddingVertical: moderateScale(2),
    borderRadius: moderateScale(5),
    backgroundColor: Colors.Common_BLACK_70,
    overflow: 'hidden',
  },
});
