import type { MouseEvent } from 'react';
import type { ViewProps } from 'react-native';

const MOUSE = 2;

/** Lets the keyboard's menu key do the same as a long press. A right click opens the browser's own menu. */
export const menuKey = (open: () => void) =>
  ({
    onContextMenu: (event: MouseEvent) => {
      if (event.button === MOUSE) return;
      event.preventDefault();
      open();
    },
  }) as ViewProps;
