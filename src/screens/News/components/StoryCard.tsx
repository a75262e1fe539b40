import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { RichText } from '@/components/text/RichText';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale } from '@/components/theme/ScreenSizing';

interface StoryCardProps {
  /** The path of the picture. */
  image: string;
  /** The size of the picture. */
  size: { width: number; height: number };
  /** Puts the picture beside the texts instead of above them. */
  isRow?: boolean;
  /** Shown above the headline. */
  heading: ReactNode;
  /** The headline, which can contain HTML. */
  text: string;
  numberOfLines?: number;
  /** Shown below the headline, for example the date. */
  foot?: ReactNode;
  onPress: () => void;
  /** Buttons beside `foot`. */
  children?: ReactNode;
}

/** A story in a list. Pressing anything except the buttons opens the story. */
export function StoryCard(props: StoryCardProps) {
  const { image, size, isRow = false, heading, text, numberOfLines } = props;
  const { foot, onPress, children } = props;
  return (
    <View role="article" style={!isRow && { width: size.width }}>
      <PressArea onPress={onPress} style={styles.story}>
        <View style={isRow ? styles.row : styles.column}>
          <Picture source={image} style={[styles.picture, size]} />
          <View style={isRow ? styles.besidePicture : styles.texts}>
            {heading}
            <RichText
              html={text}
              numberOfLines={numberOfLines && linesOf(numberOfLines)}
              style={[styles.headline, isRow && styles.smaller]}
            />
          </View>
        </View>
        {foot !== undefined && <Text style={styles.foot}>{foot}</Text>}
      </PressArea>
      {children !== undefined && <View style={styles.buttons}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  story: { gap: moderateScale(4) },
  column: { gap: moderateScale(10) },
  row: { flexDirection: 'row-reverse', gap: moderateScale(14) },
  picture: { borderRadius: moderateScale(10) },
  texts: { gap: moderateScale(4) },
  besidePicture: { flex: 1, gap: moderateScale(4) },
  headline: { ...CommonStyle.pageHeadingBlack, color: Colors.TabActivate },
  smaller: { fontSize: CommonStyle.fontRegular18.fontSize },
  foot: {
    ...CommonStyle.fontRegular13,
    color: Colors.PhotoBorderColor,
    minHeight: 44,
    paddingVertical: 13,
    // Leaves room for the buttons.
    paddingRight: 100,
  },
  buttons: { ...inRow(4), position: 'absolute', right: -8, bottom: 0 },
});
