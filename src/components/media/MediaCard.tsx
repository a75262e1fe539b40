import { StyleSheet, Text, View } from 'react-native';

import { ImageAssets } from '../picture/ImageAssets';
import { Picture, type PictureProps } from '../picture/Picture';
import { PressArea } from '../press/PressArea';
import { CommonStyle } from '../theme/CommonStyle';
import { linesOf, moderateScale, textBoxScale, width } from '../theme/ScreenSizing';
import { LengthTag } from './LengthTag';

interface MediaCardProps {
  source: PictureProps['source'];
  title: string;
  /** A line below the title, which is then cut to one line as well. */
  text?: string;
  /** Use `lengthLabel` to format it. */
  length?: string;
  /** For a light background. */
  light?: boolean;
  onPress: () => void;
}

/** A card for a video or a song in a row that scrolls sideways. About three cards are visible. */
export const MediaCard = ({ source, title, text, length, light, onPress }: MediaCardProps) => (
  <PressArea onPress={onPress} style={styles.card}>
    <View>
      <Picture source={source} placeholder={ImageAssets.dummyWallpaper} style={styles.picture} />
      <LengthTag length={length} />
    </View>
    <Text
      numberOfLines={linesOf(text === undefined ? 2 : 1)}
      style={light ? CommonStyle.fontMedium13Grey : CommonStyle.fontMedium13White}
    >
      {title}
    </Text>
    {text !== undefined && (
      <Text
        numberOfLines={linesOf(1)}
        style={light ? CommonStyle.fontRegular12Grey : CommonStyle.fontRegular12Grey9999}
      >
        {text}
      </Text>
    )}
  </PressArea>
);

const styles = StyleSheet.create({
  // Large text needs wider cards.
  card: { width: Math.max(width / 3, textBoxScale(100)), gap: moderateScale(5) },
  picture: { width: '100%', aspectRatio: 4 / 5, borderRadius: moderateScale(10) },
});
