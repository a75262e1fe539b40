import { type ScrollViewInstance, TextInput } from 'react-native';

import { showField } from './showField';

/**
 * Scrolls to the focused field if the page has become too small to show it, as when the keyboard opens.
 * Browsers do this by themselves.
 */
export function showTyping(page: ScrollViewInstance | null) {
  const field = TextInput.State.currentlyFocusedInput?.();
  if (!page || !field) return;
  page.measureInWindow((_left, pageTop, _width, pageHeight) =>
    field.measureInWindow((_fieldLeft, top, _fieldWidth, height) => {
      if (top + height > pageTop + pageHeight) showField(field, page);
    }),
  );
}
