import { useState } from 'react';

import { ApiList } from '@/core/connection/ApiList';
import { storedValue } from '@/core/data/stored';
import { useStored } from '@/core/hooks/useStored';
import { countryList } from '@/core/records/countries';

import type { Dialling } from './personRules';

/** Loads the countries, unless an earlier form has done so. */
const getCountries = storedValue({
  path: ApiList.GET_COUNTRY_CODE,
  reads: countryList,
  whole: true,
  token: 'none',
  quiet: false,
  into: 'COUNTRY_CODE_LISTING',
  freshFor: Infinity,
});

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
  const { value, failed, refreshing, reload } = useStored(getCountries);
  const rows = value?.data ?? [];
  const loading = value === null && !failed;
  const ofScreen = useState<Dialling>();
  const [chosen, choose] = kept ?? ofScreen;

  const row = rows.find(({ country_code, std_code }) =>
    known ? std_code === known : country_code === HOME,
  );
  return {
    busy: loading || refreshing,
    /** True until the first answer or failure. */
    loading,
    rows,
    dialling: chosen ?? {
      code: row?.std_code ?? known,
      digits: row?.mobile_digit ?? DIGITS,
    },
    choose,
    /** Resolves with true if the countries are loaded. If they aren't, it tries once more to load them. */
    areThere: async () => {
      if (!value) await reload();
      return getCountries.known() !== null;
    },
  };
}
