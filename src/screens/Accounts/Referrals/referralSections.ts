import type { ReferredUser } from '@/core/records/referrals';
import { fromLocal, written } from '@/core/text/time';

interface ReferralSection {
  /** The month of registration, such as "January 2025". */
  date: string;
  data: ReferredUser[];
}

/** Groups members by month, in the order in which the server lists them. */
export function organizeDataByMonthAndYear(members: ReferredUser[]): ReferralSection[] {
  const sections = new Map<string, ReferredUser[]>();
  for (const member of members) {
    const month = written(fromLocal(member.created_date), 'MMMM YYYY');
    sections.set(month, [...(sections.get(month) ?? []), member]);
  }
  return [...sections].map(([date, data]) => ({ date, data }));
}
