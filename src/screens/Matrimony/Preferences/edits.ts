import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import type {
  BasicPreference,
  IncomeOption,
  IncomePreference,
  PartnerPreference,
  PreferenceEdits,
} from '@/core/records/matrimony';
import { type Id, isSame } from '@/core/records/shape';
import { change, current } from '@/core/store/Store';
import { open } from '@/navigation/open';

import { getMatrimonyHeight, GetMatriPartnerPreference } from '../data';
import { entriesIn } from './choices';
import { type ListName, type ListPreference, listPreferences } from './lists';

const storeUserPreference = (edits: PreferenceEdits) => change('STORE_USER_PREFERENCE', edits);

/** Stores changes that still have to be sent, and returns to the page that sends them. */
export function applyEdits(edits: PreferenceEdits) {
  storeUserPreference({ ...current('STORE_USER_PREFERENCE'), ...edits });
  open('MatrimonyUserPreference');
}

/** The server stores these in a separate record, and expects its id with them. */
const BASIC = ['age_from', 'age_upto', 'height_from_id', 'height_upto_id'] as const;

/** Sends all waiting changes. If the server doesn't accept them, they continue to wait. */
export async function onUpdateUserPreference() {
  const edits = current('STORE_USER_PREFERENCE');
  const isBasic = BASIC.some((name) => edits[name]);
  const known = GetMatriPartnerPreference.known();
  const saved = isBasic && !known ? await GetMatriPartnerPreference.join() : known;
  if (isBasic && !saved) return;

  const answer = await ask({
    path: ApiList.UPDATE_MATRI_PARTNER_PREFERENCE,
    fields: isBasic ? { ...edits, basic_id: saved?.basic[0]?.id } : edits,
    urlencoded: true,
  });
  if (answer.kind !== 'done') return;
  if (answer.reply.message) showToast(answer.reply.message);
  // Shows the new preferences until they have been loaded again.
  if (saved) change('GET_MATRI_PARTNER_PREFERENCE', withEdits(saved, edits));
  // Changes that were made during the request have not been sent yet.
  const later = Object.entries(current('STORE_USER_PREFERENCE')).filter(
    ([name, value]) => value !== edits[name as keyof PreferenceEdits],
  );
  storeUserPreference(Object.fromEntries(later));
  void GetMatriPartnerPreference();
}

/** The preferences as they will be once the server has accepted the edits. */
export function withEdits(saved: PartnerPreference, edits: PreferenceEdits): PartnerPreference {
  const lists = (Object.entries(listPreferences) as [ListName, ListPreference][]).map(
    ([name, row]) => {
      const before = saved[row.list];
      const choices = edits[name];
      return [row.list, choices ? entriesIn(row, String(choices), before) : before];
    },
  );
  return {
    ...saved,
    ...Object.fromEntries(lists),
    basic: [basicWith(saved.basic[0], edits)],
    annual_income: edits.income ? [incomeIn(edits.income)] : saved.annual_income,
  };
}

function basicWith(basic: BasicPreference = {}, edits: PreferenceEdits): BasicPreference {
  const { age_from, age_upto, height_from_id, height_upto_id } = edits;
  const heightWith = (id?: Id) => getMatrimonyHeight.known()?.find((one) => isSame(one.id, id));
  const from = heightWith(height_from_id);
  const upto = heightWith(height_upto_id);
  return {
    ...basic,
    ...(age_from && { age_from: String(age_from), age_upto: String(age_upto) }),
    ...(from && { feet_from: from.feet, inch_from: from.inch, cm_from: from.cm }),
    ...(upto && { feet_upto: upto.feet, inch_upto: upto.inch, cm_upto: upto.cm }),
  };
}

interface IncomeEdit extends Pick<IncomeOption, 'income_from' | 'income_to'> {
  id?: Id;
}

/**
 * An income as the server expects it: a list with one entry. `id` belongs to the saved income that it
 * replaces.
 */
export const incomeEdit = ({ income_from, income_to }: IncomeOption, id?: Id) =>
  JSON.stringify([
    { id, income_from: income_from || '', income_to: income_to || '', open_all: '0', type: 9 },
  ]);

function incomeIn(edit: Id): IncomePreference {
  const [{ id, income_from, income_to }] = JSON.parse(String(edit)) as [IncomeEdit];
  return { id, annual_income_from: String(income_from), annual_income_upto: String(income_to) };
}
