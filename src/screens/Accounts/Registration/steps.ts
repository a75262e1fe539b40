import { ManageData } from '@/core/connection/ManageData';
import { storage } from '@/core/device/storage';
import type { Id } from '@/core/records/shape';
import { open } from '@/navigation/open';
import type { FilePart } from '@/platform/files';
import { formInSteps } from '@/shared/forms/formInSteps';

interface Answers {
  /** The chosen options, by the ids of the Bible questions. */
  options: Record<string, Id>;
  certificate?: FilePart;
  photos: FilePart[];
  prayer: { hour: number; minute: number; days: string[] };
}

const blank: Answers = { options: {}, photos: [], prayer: { hour: 9, minute: 0, days: [] } };

/** What follows the form, in the order of the server's step numbers, which begin at 1. */
export const registration = formInSteps(
  ['BibleQuestion', 'ChristianIdentity', 'ICommit', 'VerifyPhone', 'SetPrayerTime'],
  blank,
);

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
  // What somebody else has answered before is none of this person's business.
  if ((await storage.find('email')) !== email) registration.begin();
  await storage.keep('email', email);
  await storage.keep('phone', phone);
  const name = registration.steps[Number(step) - 1];
  if (name) open(name);
  return name !== undefined;
}
