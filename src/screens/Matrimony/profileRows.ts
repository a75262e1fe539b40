/*
 * Turns a matrimony profile into rows of title, text and icon, in four groups: contact, basic
 * facts, career and family. The builders share one signature and keep no state, so they can be
 * called in any order. With `isCovered` set, the phone, email, birthday, company and college are
 * replaced by masks, while the family group leaves out the parents' rows instead.
 */
import { ImageAssets, type PictureSource } from '@/components/picture/ImageAssets';
import type { MatrimonyProfile } from '@/core/records/matrimony';
import { fromLocal, written } from '@/core/text/time';

import { getDietStatus, getMartialStatus } from './MatrimonyLabels';
import { incomeOf, placeOf } from './texts';

/** A fact in a profile, with its icon. */
export interface ProfileRow {
  title: string;
  des: string;
  image: PictureSource;
}

const row = (title: string, des: string, image: PictureSource): ProfileRow => ({
  title,
  des,
  image,
});

/** `isCovered` masks what only connected members may see. The server withholds it as well. */
type Rows = (profile: MatrimonyProfile, isCovered: boolean) => ProfileRow[];

const COVER = '*****';
const A_FEW_DIGITS = 9999;

export const contactRows: Rows = ({ phone, email }, isCovered) => {
  // The digits are random and have nothing to do with the real number, so a covered number differs
  // from call to call. A random value of 0.5 gives 4999.5, rounded up to 5000. Only an exact 0
  // would round to 0, and `|| 1` keeps the range at 1 to 9999.
  const digits = Math.ceil(Math.random() * A_FEW_DIGITS) || 1;
  return [
    row('Contact number', isCovered ? `${digits}******` : phone, ImageAssets.phoneWithBg),
    row('Email ID', isCovered ? '******@example.com' : email, ImageAssets.msgWithBg),
  ];
};

export const basicRows: Rows = (profile, isCovered) => {
  const { dob, marital_status, children_status, no_of_children, diet } = profile;
  const { religion_name, language_name, community_name } = profile;
  const { calenderWithBg, locationWithBg, religionWithBg, dietWithBg } = ImageAssets;
  // The birthday isn't converted, as it is the same day in every time zone.
  const birthday = isCovered ? '**/**/***' : written(fromLocal(dob.slice(0, 10)), 'DD/MM/YYYY');
  // An empty status, '0' and '1' add no rows about children. Any other status adds 'Have
  // Children', and the number follows unless `children_status` is exactly 'No'.
  const wasMarried = !['', '0', '1'].includes(marital_status);
  return [
    row('Birth date', `Born on ${birthday}`, calenderWithBg),
    row('Marital status', getMartialStatus(marital_status), calenderWithBg),
    ...(wasMarried ? [row('Have Children', children_status, calenderWithBg)] : []),
    ...(wasMarried && children_status !== 'No'
      ? [row('No. of Children', no_of_children, calenderWithBg)]
      : []),
    row('Lives In', `Lives In ${placeOf(profile)}`, locationWithBg),
    row(
      'Religion & mother tongue',
      [religion_name, language_name].filter(Boolean).join(', '),
      religionWithBg,
    ),
    row('Community', community_name, religionWithBg),
    row('Diet preference', getDietStatus(diet), dietWithBg),
  ];
};

export const careerRows: Rows = (profile, isCovered) => {
  const { work_status, occupation, current_compony, h_qualification, h_college1 } = profile;
  const { designationWithBg, companyWithBg } = ImageAssets;
  // Status '2' puts one row in place of profession, company and income, so there is no company to
  // mask in that case.
  const work =
    work_status === '2'
      ? [row('Work Status', 'Unemployed', designationWithBg)]
      : [
          row('Profession', occupation, designationWithBg),
          row('Company Name', isCovered ? COVER : current_compony, companyWithBg),
          row('Annual Income', incomeOf(profile), designationWithBg),
        ];
  return [
    ...work,
    row('Qualification', h_qualification, designationWithBg),
    row('College Name', isCovered ? COVER : h_college1, companyWithBg),
  ];
};

/** The result is empty if nothing is known about the family. */
export const familyRows: Rows = ({ family_details: family }, isCovered) => {
  if (!family) return [];
  // The parents must stay the first two rows, because `slice(2)` drops them by position when the
  // profile is covered.
  const rows = [
    row("Father's Name", family.father_name, ImageAssets.MatriFather),
    row("Mother's Name", family.mother_name, ImageAssets.MatriMother),
    row('Total Brothers', family.total_brothers, ImageAssets.MatriBrother),
    row('Total Sisters', family.total_sisters, ImageAssets.MatriSister),
    row('Financial Status', family.financial_status, ImageAssets.MatriFinacialstatus),
    row('Native Place', family.native_place, ImageAssets.MatriNativePlace),
  ].slice(isCovered ? 2 : 0);
  // This check runs after the cut, so a covered profile with nothing but the parents' names gives
  // an empty result. If at least one text is left, the blank ones become '-'.
  return rows.some(({ des }) => des) ? rows.map((one) => ({ ...one, des: one.des || '-' })) : [];
};
