import { platformName } from '@/platform/system/device';

/**
 * Properties of a text field for the colour of its cursor. On Android, `selectionColor` would also be the
 * background of selected letters, and hide them.
 */
export const cursorIn = (color: string) =>
  platformName === 'android'
    ? { cursorColor: color, selectionHandleColor: color }
    : { selectionColor: color };
