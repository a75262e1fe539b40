import { StyleSheet } from 'react-native';

import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { Fact } from '@/components/text/Fact';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale } from '@/components/theme/ScreenSizing';

const signs = {
  calendar: () => ImageAssets.calender,
  location: () => ImageAssets.location,
  calendartime: () => Pictures.clock_white,
};

export interface CreateEventCommonProps {
  type: keyof typeof signs;
  title: string;
  /** "invites" is for a white background, "upcoming" for a picture. */
  screentype: 'invites' | 'upcoming';
}

/** One fact of an event on a single line, such as where it takes place. A date wraps if texts are large. */
export function CreateEventCommon({ type, title, screentype }: CreateEventCommonProps) {
  const color = screentype === 'invites' ? Colors.GREY4A4A : Colors.Common_White;
  return (
    <Fact
      icon={signs[type]()}
      size={14}
      color={color}
      lines={linesOf(1)}
      textStyle={[CommonStyle.fontRegular12, { color }]}
      style={styles.row}
    >
      {title}
    </Fact>
  );
}

const styles = StyleSheet.create({ row: { gap: moderateScale(5) } });
