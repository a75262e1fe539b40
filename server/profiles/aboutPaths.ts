/*
 * Lets members add and change the work, education and places on their profiles, and choose who may
 * see them. `readForm` picks a reader by the form's `meta_type` and turns the texts into a list
 * name and fields, or null. The handlers refuse on null, and otherwise write to the shared
 * `entries` table, which `aboutOf` reads.
 */
import { type Area, type Call, forMember, refused } from '../frame.ts';
import type { Member } from '../members.ts';
import { type AboutEntry, audienceNames, entries } from './about.ts';
import { seedAbout } from './aboutSamples.ts';
import { setPrivacy } from './privacy.ts';
import { saved } from './records.ts';

type Form = Call['fields'];

/**
 * The owner and the audience are left out, so a form can't set them: the handlers take the owner
 * from the call.
 */
type FormEntry = Pick<AboutEntry, 'list' | 'fields'>;

/** Read an entry from a form, by its `meta_type`. They return null if something is missing. */
const kinds: Record<string, (form: Form) => FormEntry | null> = {
  1: (form) => {
    const { school_college, degree, college, graduated, start_date, end_date, country, city } =
      form;
    const isOver = graduated === '1';
    const year = isOver ? end_date : form.year;
    if (!degree || !college || !year || !country || !city) return null;
    // Dates are compared as texts, which fits an order of year, month, day. Negating `<` also
    // refuses a missing start date, as a comparison with undefined is false.
    if (!['1', '2'].includes(school_college) || (isOver && !(start_date < end_date))) return null;
    const fields = {
      school_college,
      degree_designation: degree,
      collage_office: college,
      graduated: isOver ? '1' : '0',
      start_date: isOver ? start_date : '',
      year,
      city,
      country,
    };
    return { list: 'education', fields };
  },
  2: ({ country, state, city }) =>
    country && state && city ? { list: 'lives', fields: { country, state, city } } : null,
  4: ({ office, desination, present, start_date, end_date, country, city }) => {
    const goesOn = present === '1';
    if (!office || !desination || !start_date || !country || !city) return null;
    if (!goesOn && !(start_date < end_date)) return null;
    const fields = {
      collage_office: office,
      degree_designation: desination,
      start_date,
      end_date: goesOn ? '' : end_date,
      now: goesOn ? '1' : '0',
      city,
      country,
    };
    return { list: 'work', fields };
  },
};

/**
 * Only own keys count, so a `meta_type` such as "constructor" gives null instead of an inherited
 * function.
 */
const readForm = (form: Form) =>
  Object.hasOwn(kinds, form.meta_type) ? kinds[form.meta_type](form) : null;

/**
 * An unknown id and another member's entry both give undefined, so callers answer them alike.
 */
const ownEntry = (member: Member, id: string) => {
  const entry = entries.get(id);
  return entry?.member === member.id ? entry : undefined;
};

const INCOMPLETE = 'Please fill in every field.';
const NO_AUDIENCE = 'Please choose who may see it.';
const UNKNOWN = 'This entry is no longer there.';

export const about: Area = {
  seed: seedAbout,

  paths: {
    'api/addprofileEmit': forMember(({ member, fields }) => {
      const entry = readForm(fields);
      if (!entry) return refused(INCOMPLETE);
      entries.add({ ...entry, member: member.id, audience: 0 });
      return saved(member);
    }),

    'api/updateprofileEmit': forMember(({ member, fields }) => {
      const before = ownEntry(member, fields.id);
      const entry = readForm(fields);
      if (!entry) return refused(INCOMPLETE);
      // Without an own entry, `before?.list` is undefined and differs from any list. One test thus
      // refuses a missing entry and a move to another list.
      if (before?.list !== entry.list) return refused(UNKNOWN);
      before.fields = entry.fields;
      return saved(member);
    }),

    /** The audience of one entry, or that of all languages. */
    'api/privacySettingMultiple': forMember(({ member, fields }) => {
      const { id, language_visible } = fields;
      if (!id) {
        const isKnown = setPrivacy(member.id, { language_visible });
        return isKnown ? saved(member) : refused(NO_AUDIENCE);
      }
      const entry = ownEntry(member, id);
      if (!entry) return refused(UNKNOWN);
      // The list decides which field is read, such as `work_visible` for work. A missing field
      // becomes NaN and is refused below.
      const audience = Number(fields[audienceNames[entry.list]]);
      if (![1, 2, 3, 4].includes(audience)) return refused(NO_AUDIENCE);
      entry.audience = audience;
      return saved(member);
    }),
  },
};
