/*
 * Draws one large slide for a video, with the main title and a red label shaped like a button on
 * top of its still. The whole slide is a single press target, so the label has no handler of its
 * own: a press anywhere hands the content to `watchVideo`, which opens the `WatchVideo` screen
 * with it.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Poster } from '@/components/picture/Poster';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale, width } from '@/components/theme/ScreenSizing';
import type { WatchContent } from '@/core/records/watch';

import { stillOf, watchVideo } from '../data';

/** A video in the banner at the top of the home. */
export const BannerSlide = ({ content }: { content: WatchContent }) => (
  <PressArea onPress={() => watchVideo(content)}>
    <Poster source={stillOf(content)} style={styles.poster}>
      <Text numberOfLines={2} style={CommonStyle.fontMedium20White}>
        {content.main_title}
      </Text>
      <View style={styles.button}>
        <Icon source={ImageAssets.albumPlay} size={14} color={Colors.Common_White} />
        <Text style={CommonStyle.fontMedium14White}>Watch Now</Text>
      </View>
    </Poster>
  </PressArea>
);

/**
 * With a `width` of 360, the poster is at least 360 / 1.8 = 200 high.
 */
const styles = StyleSheet.create({
  poster: { minHeight: width / 1.8 },
  button: {
    ...inRow(8),
    alignSelf: 'flex-start',
    minHeight: moderateScale(36),
    paddingHorizontal: moderateScale(16),
    borderRadius: moderateScale(8),
    backgroundColor: Colors.Common_Red,
  },
});
