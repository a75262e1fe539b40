import { PixelRatio, Platform } from 'react-native';

import { textZoom, width } from '@/platform/screen/window';
import { isConnected } from '@/platform/system/network';

import { showToast } from '../device/toast';
import type { Id } from '../records/shape';
import { ConstantData } from './ConstantData';
import { plainNumber } from './plainNumber';
import { audiences, genders, interests, relationships } from './profileCodes';

/** Shows a toast if the device is offline. `onAnswer` isn't called if the device can't be asked. */
export async function checkinternet(onAnswer?: (connected: boolean | null) => void) {
  const connected = await isConnected();
  if (connected === undefined) return;
  if (connected === false) showToast(ConstantData.MESSAGE_NO_INTERNET);
  onAnswer?.(connected);
}

/** Scales a font size that was designed for a window with a width of 320. */
export function actuatedNormalize(size: number): number {
  const scaled = Math.round(PixelRatio.roundToNearestPixel((size * width) / 320));
  return (Platform.OS === 'ios' ? scaled : scaled - 2) * textZoom;
}

/** The width of a tile if three are in a row. */
export const getWidth = () => width * 0.27;

const SUFFIXES = ['', 'k', 'M', 'G', 'T', 'P', 'E'];

/** 1234 as "1.2k"; a count below a thousand as it is. */
export function abbreviateNumber(count: Id): Id {
  const size = Math.abs(Number(count));
  const tier = SUFFIXES.findLastIndex((_suffix, index) => size >= 1000 ** index);
  if (tier < 1) return count;
  const tenths = Math.round(Number(count) / (1000 ** tier / 10));
  return (tenths / 10).toFixed(1) + SUFFIXES[tier];
}

const comparable = (text: string) => plainNumber(text).toUpperCase();

/**
 * Whether a text contains a search text, regardless of upper case and of the script of digits. Callers remove
 * spaces around the search.
 */
export const contains = (text: string, search: string) =>
  comparable(text).includes(comparable(search));

/** A random whole number from `base` to `base` + 999. */
export const GenerateRandomNumber = (base = 1) => Math.floor(Math.random() * 1000) + base;

type Names = Record<number, string>;
const labels = (names: Names, fallback: string) => (code: Id) => names[Number(code)] ?? fallback;
/** The opposite of `labels`: finds the code of a name, or "0". */
const codes = (names: Names) => (label: string) =>
  Object.keys(names).find((code) => names[Number(code)] === label) ?? '0';

export const getGender = labels(genders, '');
export const getRelationStatus = labels(relationships, 'Add relation status');
export const getLookingStatus = labels(interests, 'What are you looking here?');
export const GetVisibiltyStatus = labels({ ...audiences, 5: 'None' }, '');
export const getStatusFromName = codes(relationships);
export const getLookingStatusFromName = codes(interests);
