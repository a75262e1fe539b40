import { showToast } from '@/core/device/toast';
import { beginningOf } from '@/core/text/beginningOf';
import { fromLocal } from '@/core/text/time';
import { copyText, readText } from '@/platform/system/clipboard';

/** The age in years for a date of birth; null if the date is invalid. */
export function getAge(birth: string | number | null | undefined): number | null {
  const born = birth === null || birth === undefined ? null : fromLocal(birth);
  if (!born?.isValid()) return null;
  const now = fromLocal(Date.now());
  const birthdayToCome =
    now.month() < born.month() || (now.month() === born.month() && now.date() < born.date());
  return now.year() - born.year() - (birthdayToCome ? 1 : 0);
}

/** Shortens a long name, such as that of a file, to its beginning and its end. */
export function beautifyAddress<Name extends string | null | undefined>(
  name: Name,
  leading = 6,
  trailing = 7,
) {
  if (!name) return name;
  const middle = beginningOf(name, Math.max(0, name.length - trailing));
  return `${beginningOf(name, leading)}.....${name.slice(middle.length)}`;
}

/** Formats a number with exactly this many decimal places. Further digits are cut off, not rounded. */
export function normaliseValue(value: string | number | null | undefined, places = 2): string {
  if (!value) return '';
  const text = String(value);
  if (text === '.') return '0.';
  const [, whole, , decimals = ''] = /^(-?\d+)(\.(\d*))?/.exec(text) ?? [];
  if (whole === undefined) return '0';
  const kept = decimals.slice(0, places);
  // A number that would become 0 is rounded instead, so that a tiny file still has a size.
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
