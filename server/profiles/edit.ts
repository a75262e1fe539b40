import { isBirthday } from '../accounts/rules.ts';
import { type Area, done, forMember, refused } from '../frame.ts';
import type { Member } from '../members.ts';
import { isPicture } from '../uploads.ts';
import { languagesWith, setLanguages } from './languages.ts';
import { saved } from './records.ts';

/** The fields of the pictures, by the type in a request. */
const pictures: Record<string, 'profile_image' | 'background_image'> = {
  '1': 'profile_image',
  '2': 'background_image',
};

/** Whether a text is a code from "1" to `last`, or "0" or "" for no choice. */
const isChoice = (code: string, last: number) => /^\d?$/.test(code) && Number(code) <= last;

type Rules = Partial<Record<keyof Member, (text: string, member: Member) => boolean>>;

const atMost = (length: number) => (text: string) => text.length <= length;

const basicInfo: Rules = {
  full_name: (name) => name.length > 0 && name.length <= 60,
  address: atMost(60),
  faith: atMost(120),
  bio: atMost(120),
  // A date that was saved before this rule existed stays valid.
  dob: (day, member) => day === member.dob || isBirthday(day),
  gender: (code) => isChoice(code, 3),
};

const relationship: Rules = {
  looking_for: (code) => isChoice(code, 7),
  relationship: (code) => isChoice(code, 7),
};

const work: Rules = { work: atMost(30) };

/** Makes a handler that saves the given fields. If one of them is wrong, it saves nothing. */
const savesFields = (rules: Rules) =>
  forMember(({ member, fields }) => {
    const names = Object.keys(rules) as (keyof Member)[];
    const came = names.filter((name) => fields[name] !== undefined);
    const wrong = came.find((name) => !rules[name]!(fields[name], member));
    if (wrong || came.length === 0) return refused('Please check what you have entered.');
    for (const name of came) {
      const isCode = typeof member[name] === 'number';
      Object.assign(member, { [name]: isCode ? Number(fields[name]) : fields[name] });
    }
    return saved(member);
  });

const saveBasicInfo = savesFields(basicInfo);
const saveLanguages = forMember(({ member, fields }) =>
  setLanguages(member, fields.language.split(','))
    ? saved(member)
    : refused('There is no such language.'),
);

/** The changes that members can make to their profiles. */
export const profileEdits: Area = {
  paths: {
    'api/updateProfileImage': forMember(({ member, fields, files }) => {
      const picture = files.find(({ field }) => field === 'image');
      const name = pictures[fields.type];
      if (!name || !picture || !isPicture(picture)) return refused('Please choose a picture.');
      member[name] = picture.path;
      return saved(member);
    }),

    'api/removeProfileImage': forMember(({ member, fields }) => {
      const name = pictures[fields.type];
      if (!name) return refused('There is no such picture.');
      member[name] = '';
      return saved(member);
    }),

    /** A form with `language` has no other fields. Its names of languages are separated by commas. */
    'api/updateUserBasicInfo': (call) =>
      call.fields.language === undefined ? saveBasicInfo(call) : saveLanguages(call),

    'api/updateUserRelationship': savesFields(relationship),
    'api/updateUserWork': savesFields(work),

    'api/language_list': forMember(({ fields }) => done(languagesWith(fields.search))),
  },
};
