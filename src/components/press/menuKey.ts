import type { ViewProps } from 'react-native';

/** A phone's own ways of pressing long are enough. */
export const menuKey = (_open: () => void): ViewProps => ({});
