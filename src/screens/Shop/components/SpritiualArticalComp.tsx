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

/** A product as a round picture with its name beside it. */
export const SpritiualArticalComp = ({ image, title, onPress }: SpritiualArticalCompProps) => (
  <View style={[styles.row, title.length >= LONG && styles.long]}>
    <PressArea label={title} onPress={onPress}>
      <Picture source={image} style={styles.picture} />
    </PressArea>
    <View style={styles.text}>
      <ShowMoreLessText text={title} maxLength={LONG} onPress={onPress} textStyle={styles.title} />
    </View>
  </View>
);

const PICTURE = width / 6.5;
/** A name of this length gets a "Read more" below it. */
const LONG = 100;
/** The touch area of "Read more" reaches this far below its text. Without the room the strip would scroll. */
const REACH = 16;

const styles = StyleSheet.create({
  // Keeps the row at the top when another one in the strip is higher.
  row: { ...inRow(12), width: (width * 2) / 3, alignSelf: 'flex-start' },
  long: { paddingBottom: REACH },
  picture: { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 2 },
  text: { flex: 1 },
  title: { ...CommonStyle.fontRegular13, color: Colors.GREY4A4A },
});
