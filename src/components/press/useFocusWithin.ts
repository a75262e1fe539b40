import { type RefObject, useLayoutEffect } from 'react';
import { Keyboard } from 'react-native';

/**
 * Closes the keyboard of a field that gets covered, or it would cover the box. A phone moves its screen
 * reader into a modal view by itself.
 */
export function useFocusWithin(_box: RefObject<unknown>, open: boolean) {
  useLayoutEffect(() => {
    if (open) Keyboard.dismiss();
  }, [open]);
}
