import { showToast } from '@/core/device/toast';
import { fromLocal } from '@/core/text/time';
import { copyText, readText } from '@/platform/clipboard';

/** Whole years since a date of birth; null where the date can't be read. */
export function getAge(birth: string | number | null | undefined): number | null {
  const born = birth === null || birth === undefined ? null : fromLocal(birth);
  if (!born?.isValid()) return null;
  const now = fromLocal(Date.now());
  const birthdayToCome =
    now.month() < born.month() || (now.month() === born.month() && now.date() < born.date());
  return now.year() - born.year() - (birthdayToCome ? 1 : 0);
}

/** The beginning and the end of a long name, such as a file's. */
export function beautifyAddress<Name extends string | null | undefined>(
  name: Name,
  leading = 6,
  trailing = 7,
) {
  if (!name) return name;
  return `${name.slice(0, leading)}.....${trailing > 0 ? name.slice(-trailing) : ''}`;
}

/** A number with exactly that many places; what is beyond them is cut off, not rounded. */
export function normaliseValue(value: string | number | null | undefined, places = 2): string {
  if (!value) return '';
  const text = String(value);
  if (text === '.') return '0.';
  const [, whole, , decimals = ''] = /^(-?\d+)(\.(\d*))?/.exec(text) ?? [];
  if (whole === undefined) return '0';
  const kept = decimals.slice(0, places);
  // What would show as nothing at all is rounded, so that a tiny file still has a size.
  if (Number(`${whole}.${kept}`) === 0) return Number(text).toFixed(places);
  return places > 0 ? `${whole}.${kept.padEnd(places, '0')}` : whole;
}

export async function copyToClipboardToast(
  text: string,
  success = 'Copy to clipboard',
): Promise<void> {
  try {
    await copyText(text);
    showToast(success);
  } catch {
    showToast('The text could not be copied');
  }
}

export { readText as fetchCopiedText };
