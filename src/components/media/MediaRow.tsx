import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ImageAssets } from '../picture/ImageAssets';
import { Picture, type PictureProps } from '../picture/Picture';
import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';
import { CommonStyle, inRow } from '../theme/CommonStyle';
import { linesOf, moderateScale } from '../theme/ScreenSizing';
import { LengthTag } from './LengthTag';

interface MediaRowProps {
  source: PictureProps['source'];
  title: string;
  /** Shown on the picture. Use `lengthLabel` to format it. */
  length?: string;
  /** A line below the title, such as the length. */
  detail?: string;
  /** A text below the picture. */
  text?: string;
  textLines?: number;
  disabled?: boolean;
  /** For a light background. */
  light?: boolean;
  onPress: () => void;
  /** Shown on the right, such as an icon or a button. */
  end?: ReactNode;
}

/** A row for a video or a song in a list. By default for a dark background. */
export const MediaRow = ({
  source,
  title,
  length,
  detail,
  text,
  textLines = 2,
  disabled,
  light,
  onPress,
  end,
}: MediaRowProps) => (
  <View style={styles.row}>
    <PressArea disabled={disabled} onPress={onPress} style={styles.main}>
      <View style={styles.top}>
        <View style={styles.frame}>
          <Picture
            source={source}
            placeholder={ImageAssets.dummyWallpaper}
            style={styles.picture}
          />
          <LengthTag length={length} />
        </View>
        <View style={styles.texts}>
          <Text
            numberOfLines={linesOf(2)}
            style={light ? CommonStyle.fontMedium15Grey : CommonStyle.fontMedium15White}
          >
            {title}
          </Text>
          {!!detail && (
            <Text
              numberOfLines={linesOf(2)}
              style={light ? styles.detail : CommonStyle.fontRegular13Grey9999}
            >
              {detail}
            </Text>
          )}
        </View>
      </View>
      {!!text && (
        <Text numberOfLines={textLines} style={CommonStyle.fontRegular13Grey9999}>
          {text}
        </Text>
      )}
    </PressArea>
    {end !== undefined && <View style={styles.end}>{end}</View>}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingRight: moderateScale(6) },
  main: {
    flex: 1,
    gap: moderateScale(8),
    paddingVertical: moderateScale(9),
    paddingLeft: moderateScale(15),
    paddingRight: moderateScale(6),
  },
  top: inRow(12),
  frame: { width: '36%' },
  picture: { width: '100%', aspectRatio: 16 / 9, borderRadius: moderateScale(8) },
  detail: { ...CommonStyle.fontRegular13, color: Colors.GREY4A4A },
  // As high as the picture, so that it is centred beside the picture even if a text follows below.
  end: { height: moderateScale(82), justifyContent: 'center' },
  texts: { flex: 1, alignItems: 'flex-start', gap: moderateScale(4) },
});
