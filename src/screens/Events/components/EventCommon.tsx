import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

const signs = {
  calendar: () => Pictures.calendar,
  location: () => ImageAssets.location,
  category: () => Pictures.event_category,
  remainingtime: () => ImageAssets.clock,
  language: () => ImageAssets.language,
  remainingseat: () => Pictures.remianing_seat,
};

interface EventCommonProps {
  type: keyof typeof signs;
  title: string;
  /** "modal" stands on a dark picture. */
  screentype?: 'booking' | 'modal';
}

/** One fact of an event, such as where it takes place. */
export function EventCommon({ type, title, screentype = 'booking' }: EventCommonProps) {
  const isMain = type === 'calendar' || type === 'location';
  const text = isMain ? CommonStyle.fontRegular14 : CommonStyle.fontRegular13;
  const dark = screentype === 'modal';
  return (
    <View style={styles.row}>
      <Icon source={signs[type]()} size={16} color={dark ? Colors.Common_White : Colors.GREY4A4A} />
      <Text
        style={[
          styles.text,
          dark ? CommonStyle.fontRegular13White : [text, !isMain && styles.lesser],
        ]}
      >
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(8) },
  text: { flexShrink: 1 },
  lesser: { color: Colors.GREY4A4A },
});
