import { AccessibilityInfo, type ScrollViewInstance, type ViewInstance } from 'react-native';

import { edges } from '../theme/safeArea';
import { moderateScale } from '../theme/ScreenSizing';

/** The space that stays visible above the field, for the toast that says what is wrong with it. */
const ROOM = edges.top + moderateScale(88);

/** Scrolls to a field without text input, such as a date, and moves the screen reader to it. */
export function showField(field: ViewInstance, page?: ScrollViewInstance | null) {
  const content = page?.getInnerViewRef();
  if (content) {
    field.measureLayout(content, (_left, top) => page?.scrollTo({ y: Math.max(0, top - ROOM) }));
  }
  AccessibilityInfo.sendAccessibilityEvent(field, 'focus');
}
