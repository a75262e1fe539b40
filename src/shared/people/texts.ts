import type { FriendSummary } from '@/core/records/people';
import { fromLocal, written } from '@/core/text/time';

/** "0 Friend", "1 Friend", "2 Friends". */
export const counted = (count: number, what: string) => `${count} ${what}${count > 1 ? 's' : ''}`;

/** "Friends since march 2024"; undefined if the day isn't known. */
export function friendsSince({ date }: Pick<FriendSummary, 'date'>): string | undefined {
  const month = written(fromLocal(date), 'MMMM YYYY');
  return month ? `Friends since ${month.toLowerCase()}` : undefined;
}
