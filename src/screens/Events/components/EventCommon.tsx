/*
 * Draws one line with an icon and a text. The `type` picks the icon from a table and also decides
 * how strong the text looks, while `screentype` can replace that look with a white one.
 */
import { StyleSheet } from 'react-native';

import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { Fact } from '@/components/text/Fact';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';

/**
 * The keys are the permitted values of `type`, so a new kind of fact starts here. Each entry is a
 * function, so its image is looked up when the fact is drawn, not when the module loads.
 */
const signs = {
  calendar: () => ImageAssets.calender,
  location: () => ImageAssets.location,
  category: () => Pictures.event_category,
  remainingtime: () => ImageAssets.clock,
  language: () => ImageAssets.language,
  remainingseat: () => Pictures.remianing_seat,
};

interface EventCommonProps {
  type: keyof typeof signs;
  title: string;
  /** "modal" is for a dark picture. */
  screentype?: 'booking' | 'modal';
}

/** One fact of an event, such as where it takes place. */
export function EventCommon({ type, title, screentype = 'booking' }: EventCommonProps) {
  // Date and place stand out by a larger font; the other facts also get the grey of `lesser`. On a
  // dark picture this makes no difference, as all facts share one white style there.
  const isMain = type === 'calendar' || type === 'location';
  const text = isMain ? CommonStyle.fontRegular14 : CommonStyle.fontRegular13;
  const dark = screentype === 'modal';
  return (
    <Fact
      icon={signs[type]()}
      color={dark ? Colors.Common_White : undefined}
      textStyle={dark ? CommonStyle.fontRegular13White : [text, !isMain && styles.lesser]}
    >
      {title}
    </Fact>
  );
}

const styles = StyleSheet.create({ lesser: { color: Colors.GREY4A4A } });
