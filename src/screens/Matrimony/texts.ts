import type { MatchEntry } from '@/core/records/matrimony';

export const fullName = ({ first_name, last_name }: Pick<MatchEntry, 'first_name' | 'last_name'>) =>
  `${first_name} ${last_name}`.trim();

export const heightOf = ({ feet, inch }: Pick<MatchEntry, 'feet' | 'inch'>) => `${feet}’${inch}”`;
