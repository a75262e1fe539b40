import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { ShowMoreLessText } from '@/components/text/ShowMoreLessText';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { width } from '@/components/theme/ScreenSizing';

interface SpritiualArticalCompProps {
  image: string;
  title: string;
  onPress: () => void;
}

/** A product by its name, beside a round picture. */
export const SpritiualArticalComp = ({ image, title, onPress }: SpritiualArticalCompProps) => (
  <View style={styles.row}>
    <PressArea label={title} onPress={onPress}>
      <Picture source={image} style={styles.picture} />
    </PressArea>
    <View style={styles.text}>
      <ShowMoreLessText text={title} maxLength={100} onPress={onPress} textStyle={styles.title} />
    </View>
  </View>
);

const PICTURE = width / 6.5;
/** A small button such as "Read more" can be pressed so far below its text; else the strip would scroll. */
const REACH = 16;

const styles = StyleSheet.create({
  // A long name beside it moves none of the others down.
  row: { ...inRow(12), width: (width * 2) / 3, alignSelf: 'flex-start', paddingBottom: REACH },
  picture: { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 2 },
  text: { flex: 1 },
  title: { ...CommonStyle.fontRegular13, color: Colors.GREY4A4A },
});
