import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

const signs = {
  calendar: () => Pictures.calendar,
  location: () => ImageAssets.location,
  calendartime: () => Pictures.clock,
};

export interface CreateEventCommonProps {
  type: keyof typeof signs;
  title: string;
  /** "invites" stands on white, "upcoming" on a banner. */
  screentype: 'invites' | 'upcoming';
  containerStyle?: StyleProp<ViewStyle>;
}

/** One fact of an event in a line, such as where it takes place. */
export function CreateEventCommon(props: CreateEventCommonProps) {
  const { type, title, screentype, containerStyle } = props;
  const color = screentype === 'invites' ? Colors.GREY4A4A : Colors.Common_White;
  return (
    <View style={[styles.row, containerStyle]}>
      <Icon source={signs[type]()} size={14} color={color} />
      <Text numberOfLines={1} style={[CommonStyle.fontRegular12, styles.text, { color }]}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(5) },
  text: { flexShrink: 1 },
});
