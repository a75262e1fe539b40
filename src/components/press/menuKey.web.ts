import type { MouseEvent } from 'react';
import type { ViewProps } from 'react-native';

const MOUSE = 2;

/** The keyboard has no long press: its menu key does the same. The mouse's menu stays the browser's. */
export const menuKey = (open: () => void) =>
  ({
    onContextMenu: (event: MouseEvent) => {
      if (event.button === MOUSE) return;
      event.preventDefault();
      open();
    },
  }) as ViewProps;
