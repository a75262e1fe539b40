/*
 * Answers null without asking, just as when a phone denies access.
 */
import type { DeviceContact } from './contacts';

export async function readContacts(): Promise<DeviceContact[] | null> {
  return null;
}
