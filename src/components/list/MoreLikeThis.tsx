import type { ImageStyle } from 'expo-image';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { Picture, type PictureProps } from '../picture/Picture';
import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale, width } from '../theme/ScreenSizing';

interface MoreLikeThisProps {
  image?: PictureProps['source'];
  des?: string;
  price?: string | number;
  mrp?: string | number;
  offPercent?: string | number;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  bookImgStyle?: StyleProp<ImageStyle>;
  desStyle?: StyleProp<TextStyle>;
}

/** A product's card in the store. */
export function MoreLikeThis({
  image,
  des = 'A product of our store',
  price,
  mrp,
  offPercent,
  onPress = () => undefined,
  containerStyle,
  bookImgStyle,
  desStyle,
}: MoreLikeThisProps) {
  return (
    <PressArea quiet onPress={onPress} style={[styles.card, containerStyle]}>
      <Picture source={image} fit="contain" style={[styles.picture, bookImgStyle]} />
      <Text numberOfLines={2} style={[CommonStyle.fontRegular11Grey9999, desStyle]}>
        {des}
      </Text>
      <Text style={CommonStyle.fontMedium12Grey}>Rs. {price} </Text>
      <View style={styles.row}>
        <Text style={CommonStyle.fontRegular10Grey9999}>
          {' '}
          <Text style={styles.struck}>Rs. {mrp}</Text>
        </Text>
        <Text style={CommonStyle.fontRegular11}> ({offPercent}% OFF)</Text>
      </View>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  card: {
    width: width / 2.5,
    flexShrink: 1,
    gap: moderateScale(3),
    padding: moderateScale(7),
    borderWidth: moderateScale(1.5),
    borderColor: Colors.PartitionLineGreyColor,
    borderRadius: moderateScale(8),
  },
  picture: {
    width: width / 2.75,
    height: width / 2.7,
    maxWidth: '100%',
    alignSelf: 'center',
    borderRadius: moderateScale(10),
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  struck: { textDecorationLine: 'line-through' },
});
