import type { ViewProps } from 'react-native';

/** Does nothing on phones, where a long press opens the menu. */
export const menuKey = (_open: () => void): ViewProps => ({});
