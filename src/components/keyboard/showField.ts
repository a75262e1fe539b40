import { AccessibilityInfo, type ScrollViewInstance, type ViewInstance } from 'react-native';

/** The space that stays visible above the field. */
const ROOM = 80;

/** Scrolls to a field without text input, such as a date, and moves the screen reader to it. */
export function showField(field: ViewInstance, page?: ScrollViewInstance | null) {
  const content = page?.getInnerViewRef();
  if (content) {
    field.measureLayout(content, (_left, top) => page?.scrollTo({ y: Math.max(0, top - ROOM) }));
  }
  AccessibilityInfo.sendAccessibilityEvent(field, 'focus');
}
