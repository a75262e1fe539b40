import { ManageData } from '@/core/connection/ManageData';
import { storage } from '@/core/device/storage';
import type { Id } from '@/core/records/shape';
import { open } from '@/navigation/open';
import type { FilePart } from '@/platform/files/files';
import { formInSteps } from '@/shared/forms/formInSteps';

interface Answers {
  /** The chosen options, by the ids of the Bible questions. */
  options: Record<string, Id>;
  certificate?: FilePart;
  photos: FilePart[];
  prayer: { hour: number; minute: number; days: string[] };
}

const blank: Answers = { options: {}, photos: [], prayer: { hour: 9, minute: 0, days: [] } };

/** The steps after the form, in the server's order. It counts them from 1. */
export const registration = formInSteps(
  ['BibleQuestion', 'ChristianIdentity', 'ICommit', 'VerifyPhone', 'SetPrayerTime'],
  blank,
);

interface Registration {
  /** Sent with every request of the steps. */
  token: string;
  step: Id;
  email: string;
  phone: string;
}

/** Opens the step at which a registration continues. False if this app doesn't know that step. */
export async function SetDataRegistration({ token, step, email, phone }: Registration) {
  ManageData.TemporaryToken = token;
  // If another person has registered on this device before, their answers are deleted.
  if ((await storage.find('email')) !== email) registration.begin();
  await storage.keep('email', email);
  await storage.keep('phone', phone);
  const name = registration.steps[Number(step) - 1];
  if (name) open(name);
  return name !== undefined;
}
