import { isFor } from '../friends/relations.ts';
import { Table } from '../table.ts';
import { isOpenTo } from './privacy.ts';

/** The lists of a profile, with the names of the field for the audience of their entries. */
export const audienceNames = {
  work: 'work_visible',
  education: 'education_visible',
  lives: 'lived_visible',
} as const;

export interface AboutEntry {
  id: number;
  member: number;
  list: keyof typeof audienceNames;
  /** Who may see it, see `isFor`; 0 if the member hasn't chosen. */
  audience: number;
  /** The other fields, as the app gets them. */
  fields: Record<string, string | number>;
}

export const entries = new Table<AboutEntry>();

/** The work, education and places in a profile that the viewer may see. */
export function aboutOf(owner: number, viewer: number) {
  const isOpen = isOpenTo(owner, viewer);
  const isShown = (audience: number) => isOpen && isFor(audience, owner, viewer);
  // The member sees the chosen audience. Others get 1, as they only get entries that they may see.
  const flag = (audience: number) => (owner === viewer ? audience : 1);
  const rowsOf = (list: AboutEntry['list']) =>
    entries.rows
      .filter((entry) => entry.member === owner && entry.list === list && isShown(entry.audience))
      .map(({ id, audience, fields }) => ({
        id,
        ...fields,
        [audienceNames[list]]: flag(audience),
      }));
  return { work: rowsOf('work'), education: rowsOf('education'), lives: rowsOf('lives') };
}
