/*
 * Loads the list of countries when the hook is first used and works out which dialling rule
 * applies. A choice by the person comes first, then the home country from the list, then a
 * fallback.
 */
import { useCallback, useEffect, useState } from 'react';

import { ApiList } from '@/core/ApiList';
import { useSubmit } from '@/core/hooks/useSubmit';
import { type CountryRow, countryRow } from '@/core/records/countries';
import { list } from '@/core/records/shape';

import type { Dialling } from './rules';

const HOME = 'IN';
/**
 * Used while the list is empty or lacks the home country. Its code is empty, but there is still a
 * digit count for the form's rules to work with.
 */
const UNKNOWN: Dialling = { code: '', digits: 10 };

const diallingOf = (row: CountryRow | undefined): Dialling =>
  row ? { code: row.std_code, digits: row.mobile_digit } : UNKNOWN;

/** The countries that a mobile number can be from, and the one chosen. */
export function useCountries() {
  const { busy, submit } = useSubmit();
  const [countries, setCountries] = useState<CountryRow[]>([]);
  // Undefined until the person chooses, which lets the home country take effect as soon as the
  // list arrives.
  const [chosen, choose] = useState<Dialling>();

  /** Says whether there are any now. */
  const load = useCallback(async () => {
    const question = { path: ApiList.GET_COUNTRY_CODE, reads: list(countryRow) };
    const answer = await submit({ ...question, token: 'none' });
    // A failed request counts as an empty list, so it also clears countries loaded earlier.
    const rows = answer.kind === 'done' ? answer.data : [];
    setCountries(rows);
    return rows.length > 0;
  }, [submit]);
  // The void keeps the promise from being returned, since React takes an effect's return value for
  // a cleanup function.
  useEffect(() => void load(), [load]);

  const home = countries.find(({ country_code }) => country_code === HOME);
  return { busy, countries, load, dialling: chosen ?? diallingOf(home), choose };
}
