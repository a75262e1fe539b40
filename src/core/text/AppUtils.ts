import { PixelRatio, Platform } from 'react-native';
import { isConnected } from '@/platform/network';
import { textZoom, width } from '@/platform/window';

import { showToast } from '../device/toast';
import type { Id } from '../records/shape';
import { ConstantData } from './ConstantData';

/** Says so when the device is offline, and nothing otherwise. */
export async function checkinternet(onAnswer?: (connected: boolean | null) => void) {
  const connected = await isConnected().catch(() => undefined);
  if (connected === undefined) return;
  if (connected === false) showToast(ConstantData.MESSAGE_NO_INTERNET);
  onAnswer?.(connected);
}

/** A font size designed for a window 320 wide. */
export function actuatedNormalize(size: number): number {
  const scaled = Math.round(PixelRatio.roundToNearestPixel((size * width) / 320));
  return (Platform.OS === 'ios' ? scaled : scaled - 2) * textZoom;
}

/** The side of a tile of which three stand beside each other. */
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

export const GenerateRandomNumber = (base = 1) => Math.floor(Math.random() * 1000) + base;

const labels = (names: string[], fallback: string) => (code: Id) =>
  names[Number(code) - 1] ?? fallback;
const codes = (names: string[]) => (label: string) => String(names.indexOf(label) + 1);

const RELATIONS = [
  'Single',
  'In a Relationship',
  'Married',
  'Separated',
  'Divorced',
  'Widowed',
  'Engaged',
];
const LOOKING_FOR = ['Friends', 'Love', 'Relationship', 'Dating', 'Networking', 'Groom', 'Bride'];
const AUDIENCES = ['Friends of Friends', 'Only Friends', 'Public', 'Only me', 'None'];

export const getGender = labels(['Male', 'Female', 'Other'], '');
export const getRelationStatus = labels(RELATIONS, 'Add relation status');
export const getLookingStatus = labels(LOOKING_FOR, 'What are you looking here?');
export const GetVisibiltyStatus = labels(AUDIENCES, '');
export const getStatusFromName = codes(RELATIONS);
export const getLookingStatusFromName = codes(LOOKING_FOR);
