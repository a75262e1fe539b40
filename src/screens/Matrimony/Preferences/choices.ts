import type { PreferenceEntry } from '@/core/records/matrimony';
import { type Id, isSame } from '@/core/records/shape';

import type { Choice, ListPreference } from './lists';

export const isOpenToAll = (entries: PreferenceEntry[]) => entries[0]?.open_all === '1';

/** The options that are selected in saved entries. An entry with "Open to all" selects none. */
export const choicesIn = ({ names, known }: ListPreference, entries: PreferenceEntry[]): Choice[] =>
  entries.flatMap(({ id, title, open_all }) => {
    if (id === undefined || open_all === '1') return [];
    return names
      ? known().filter((option) => isSame(option.id, Number(id)))
      : [{ id, name: title }];
  });

/** The entries as one line of text. */
export function listText({ names }: ListPreference, entries: PreferenceEntry[]): string {
  if (isOpenToAll(entries)) return 'Open to all';
  const titles = names
    ? entries.map(({ id }) => names[Number(id)] ?? '')
    : entries.map(({ title }) => title);
  return titles.join(', ');
}

/** The choices in the form that the server expects; null means open to all. */
export function choiceList({ field, type }: ListPreference, choices: Choice[] | null): string {
  const entry = (id: Id, open_all: string) =>
    type === undefined ? { [field]: id, open_all } : { id: '', [field]: id, open_all, type };
  return JSON.stringify(choices ? choices.map(({ id }) => entry(id, '0')) : [entry('', '1')]);
}

/** The reverse of `choiceList`. Titles come from the known options, or from the entries chosen before. */
export function entriesIn(
  { field, known }: ListPreference,
  choices: string,
  before: PreferenceEntry[],
): PreferenceEntry[] {
  const titles = [...known().map(({ id, name }) => ({ id, title: name })), ...before];
  return (JSON.parse(choices) as Record<string, string>[]).map(({ [field]: id, open_all }) => ({
    id: id === '' ? undefined : id,
    title: titles.find((one) => isSame(one.id, id))?.title ?? '',
    open_all,
  }));
}
