import { AccessibilityInfo, type ScrollViewInstance, type ViewInstance } from 'react-native';

/** Stays free above the field. */
const ROOM = 80;

/** Scrolls a page to a field that isn't typed into, and moves screen readers there. */
export function showField(field: ViewInstance, page?: ScrollViewInstance | null) {
  const content = page?.getInnerViewRef();
  if (content) {
    field.measureLayout(content, (_left, top) => page?.scrollTo({ y: Math.max(0, top - ROOM) }));
  }
  AccessibilityInfo.sendAccessibilityEvent(field, 'focus');
}
