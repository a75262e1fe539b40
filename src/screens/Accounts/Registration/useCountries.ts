import { useCallback, useEffect, useState } from 'react';

import { ApiList } from '@/core/ApiList';
import type { CountryRow } from '@/core/data/records';
import { useSubmit } from '@/core/hooks/useSubmit';

import type { Dialling } from './rules';

const HOME = 'IN';
const UNKNOWN: Dialling = { code: '', digits: 10 };

const diallingOf = (row: CountryRow | undefined): Dialling =>
  row ? { code: row.std_code, digits: Number(row.mobile_digit) } : UNKNOWN;

/** The countries that a mobile number can be from, and the one chosen. */
export function useCountries() {
  const { busy, submit } = useSubmit();
  const [countries, setCountries] = useState<CountryRow[]>([]);
  const [chosen, choose] = useState<Dialling>();

  /** Says whether there are any now. */
  const load = useCallback(async () => {
    const outcome = await submit<CountryRow[]>({ path: ApiList.GET_COUNTRY_CODE, token: 'none' });
    const rows = (outcome.kind === 'done' && outcome.reply.data) || [];
    setCountries(rows);
    return rows.length > 0;
  }, [submit]);
  useEffect(() => void load(), [load]);

  const home = countries.find(({ country_code }) => country_code === HOME);
  return { busy, countries, load, dialling: chosen ?? diallingOf(home), choose };
}
