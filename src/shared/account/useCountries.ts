import { useCallback, useEffect, useState } from 'react';

import { ApiList } from '@/core/connection/ApiList';
import { useSubmit } from '@/core/hooks/useSubmit';
import { type CountryRow, countryRow } from '@/core/records/countries';
import { list } from '@/core/records/shape';

import type { Dialling } from './personRules';

const HOME = 'IN';
/** The length of a number whose country isn't listed. */
const DIGITS = 10;

interface Options {
  /** For forms that keep the choice themselves: the chosen country, and the function that changes it. */
  kept?: [Dialling | undefined, (chosen: Dialling) => void];
  /** The dialling code of a number that exists already. */
  known?: string;
}

/** The countries that a mobile number can be from, and the chosen one. */
export function useCountries({ kept, known = '' }: Options = {}) {
  const { busy, submit } = useSubmit();
  const [loaded, setRows] = useState<CountryRow[] | null>(null);
  const rows = loaded ?? [];
  const ofScreen = useState<Dialling>();
  const [chosen, choose] = kept ?? ofScreen;

  const load = useCallback(async () => {
    const question = { path: ApiList.GET_COUNTRY_CODE, reads: list(countryRow) };
    const answer = await submit({ ...question, token: 'none' });
    const came = answer.kind === 'done' ? answer.data : [];
    setRows(came);
    return came.length > 0;
  }, [submit]);
  useEffect(() => void load(), [load]);

  const row = rows.find(({ country_code, std_code }) =>
    known ? std_code === known : country_code === HOME,
  );
  return {
    busy,
    /** True until the first answer or failure. */
    loading: loaded === null,
    rows,
    dialling: chosen ?? {
      code: row?.std_code ?? known,
      digits: row?.mobile_digit ?? DIGITS,
    },
    choose,
    /** Resolves with true if the countries are loaded. If they aren't, it tries once more to load them. */
    areThere: async () => rows.length > 0 || (await load()),
  };
}
