import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';

interface TitleWithViewMoreOptionProps {
  title?: string;
  option?: string;
  onOptionPress?: () => void;
  hideOption?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The title of a section, with the way to all that belongs to it. */
export function TitleWithViewMoreOption({
  title = '',
  option = 'View All',
  onOptionPress = () => undefined,
  hideOption = false,
  containerStyle,
}: TitleWithViewMoreOptionProps) {
  return (
    <View style={[CommonStyle.rowSpaceBtwCenter, styles.row, containerStyle]}>
      <Text role="heading" style={[CommonStyle.fontMedium14, styles.title]}>
        {title}
      </Text>
      {!hideOption && (
        <PressArea quiet label={`${option}: ${title}`} onPress={onOptionPress}>
          <Text style={[CommonStyle.fontRegular12Grey9999, styles.option]}>{option}</Text>
        </PressArea>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginBottom: moderateScale(8), gap: moderateScale(10) },
  title: { flexShrink: 1 },
  option: { color: Colors.RED },
});
