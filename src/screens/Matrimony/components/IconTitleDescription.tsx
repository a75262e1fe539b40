import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets, type PictureSource } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

interface IconTitleDescriptionProps {
  title?: string;
  des?: string;
  image?: PictureSource;
  /** Shows an arrow at the end of the row. */
  rightArrow?: boolean;
  onPress?: () => void;
}

/** A fact below its title, with an icon beside it. Without a title and an icon, it is a phone number. */
export function IconTitleDescription({
  title = 'Contact number',
  des = '',
  image = ImageAssets.phoneWithBg,
  rightArrow = false,
  onPress,
}: IconTitleDescriptionProps) {
  const content = (
    <>
      <Icon source={image} size={32} />
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={CommonStyle.fontMedium14Grey}>{des}</Text>
      </View>
      {rightArrow && <Icon source={ImageAssets.rightarrow} size={14} color={Colors.GREY8080} />}
    </>
  );
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <PressArea onPress={onPress} style={styles.row}>
      {content}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: { ...inRow(14), minHeight: 44, paddingVertical: moderateScale(7) },
  texts: { flex: 1, gap: moderateScale(2) },
  title: { ...CommonStyle.fontRegular12, color: Colors.GREY4A4A },
});
