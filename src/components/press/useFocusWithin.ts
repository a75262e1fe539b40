import { type RefObject, useLayoutEffect } from 'react';
import { Keyboard } from 'react-native';

/**
 * Closes the keyboard when a dialog or a sheet opens, so that it doesn't cover it. Screen readers on phones
 * move into a modal view by themselves.
 */
export function useFocusWithin(_box: RefObject<unknown>, open: boolean) {
  useLayoutEffect(() => {
    if (open) Keyboard.dismiss();
  }, [open]);
}
