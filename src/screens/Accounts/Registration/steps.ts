import { ManageData } from '@/core/connection/ManageData';
import { storage } from '@/core/device/storage';
import type { Id } from '@/core/records/shape';
import { open } from '@/navigation/open';

/** What follows the form, in the order of the server's step numbers, which begin at 1. */
const STEPS = [
  'BibleQuestion',
  'ChristianIdentity',
  'ICommit',
  'VerifyPhone',
  'SetPrayerTime',
] as const;

interface Registration {
  /** Goes along with every request of the steps. */
  token: string;
  step: Id;
  email: string;
  phone: string;
}

/** Opens the step at which a registration goes on; says whether there is such a step. */
export async function SetDataRegistration({ token, step, email, phone }: Registration) {
  ManageData.TemporaryToken = token;
  await storage.keep('email', email);
  await storage.keep('phone', phone);
  const name = STEPS[Number(step) - 1];
  if (name) open(name);
  return name !== undefined;
}
