/*
 * Gives `showTyping` a page and a focused field with invented positions and counts whether it asks
 * `showField` to scroll.
 */
import { type ScrollViewInstance, TextInput, type ViewInstance } from 'react-native';

import { showField } from '../keyboard/showField';
import { showTyping } from '../keyboard/showTyping';

jest.mock('../keyboard/showField', () => ({ showField: jest.fn() }));

type Measured = (left: number, top: number, width: number, height: number) => void;

const at = (top: number, height: number) => ({
  measureInWindow: (tell: Measured) => tell(0, top, 375, height),
});

// The page reaches from 100 to 500. A field 50 high at 450 ends exactly at 500 and still fits, at
// 480 it ends at 530, and at 700 it is wholly outside.
test.each([
  ['in full', 450, 0],
  ['partly', 480, 1],
  ['below the page', 700, 1],
])('a focused field that is seen %s', (_name, top, scrolls) => {
  const field = at(top, 50) as unknown as ViewInstance;
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field);
  const page = at(100, 400) as unknown as ScrollViewInstance;
  jest.mocked(showField).mockClear();
  showTyping(page);
  expect(showField).toHaveBeenCalledTimes(scrolls);
});
