/*
 * Defines the questions of a request to the community and the rule that each answer has to pass.
 * `requestFields` puts the groups together for the person who asks, and the form draws them in
 * that order. A `fault` receives the answers of the whole form and returns a message, or undefined
 * if the answer is fine.
 */
import { keep } from '@/components/form/FilteredField';
import { ConstantData } from '@/core/text/ConstantData';
import { emailFault, LONGEST_EMAIL } from '@/core/text/formRules';
import { LONGEST_NAME, nameFault, phoneFault } from '@/shared/account/personRules';
import type { Field } from '@/shared/forms/fields';

/**
 * Hyphens may stand only between letters or digits: `my-church` matches as a whole, `-church`
 * doesn't. Only the source is kept, because the pattern is built into a larger one, which adds the
 * flag that ignores case.
 */
const LABEL = /[a-z\d]+(?:-+[a-z\d]+)*/.source;
/**
 * Either a name with at least one dot and an ending of two or more letters, or four groups of
 * digits. So `example.org` matches and `localhost` doesn't.
 */
const HOST = `(?:(?:${LABEL}\\.)+[a-z]{2,}|(?:\\d{1,3}\\.){3}\\d{1,3})`;
const WEB_ADDRESS = new RegExp(
  `^(?:https?://)?${HOST}(?::\\d+)?(?:/[-a-z\\d%_.~+]*)*(?:\\?[-;&a-z\\d%_.~+=]*)?(?:#[-a-z\\d_]*)?$`,
  'i',
);

/**
 * The scheme is optional, so `example.org/news?id=2` is valid too. The pattern is anchored at both
 * ends, so a space before or after the address makes it invalid.
 */
export const isValidURL = (text: string) => WEB_ADDRESS.test(text);

/** The form doesn't ask for the country of a number, so it allows the longest numbers of all countries. */
const ANY_COUNTRY = { code: '', digits: 15 };

const fullName: Field = {
  name: 'full_name',
  label: 'Full Name *',
  filter: keep.letters,
  longest: LONGEST_NAME,
  typing: { autoComplete: 'name', autoCapitalize: 'words' },
  fault: ({ full_name }) => nameFault(full_name),
};

/** The fields for the contacts of the person. */
const contact: Field[] = [
  {
    name: 'email',
    label: 'Email *',
    filter: keep.withoutSpaces,
    longest: LONGEST_EMAIL,
    typing: { keyboardType: 'email-address', autoComplete: 'email', autoCapitalize: 'none' },
    fault: ({ email }) => emailFault(email),
  },
  {
    name: 'phone',
    label: 'Mobile Number *',
    filter: keep.digits,
    longest: ANY_COUNTRY.digits,
    typing: { keyboardType: 'phone-pad', autoComplete: 'tel' },
    fault: ({ phone }) => phoneFault(phone, ANY_COUNTRY),
  },
  {
    name: 'address1',
    label: 'Address Line 1 *',
    longest: 60,
    typing: { autoComplete: 'address-line1', autoCapitalize: 'sentences' },
    // The two lines are judged together, so an address typed only in the second line is enough.
    // Both answers must be strings here, even if nothing has been typed.
    fault: ({ address1, address2 }) =>
      (address1 + address2).trim() ? undefined : ConstantData.MESSAGE_ERROR_PLEASE_ENTER_ADDRESS,
  },
  {
    name: 'address2',
    label: 'Address Line 2',
    longest: 60,
    typing: { autoComplete: 'address-line2', autoCapitalize: 'sentences' },
  },
];

const content: Field[] = [
  {
    name: 'subject',
    label: 'Subject *',
    longest: 60,
    typing: { autoCapitalize: 'sentences' },
    fault: ({ subject }) =>
      subject.trim() ? undefined : ConstantData.MESSAGE_ERROR_PLEASE_SUBJECT,
  },
  {
    name: 'description',
    label: 'Description *',
    kind: 'lines',
    longest: 2000,
    typing: { autoCapitalize: 'sentences' },
    fault: ({ description }) =>
      description.trim() ? undefined : ConstantData.MESSAGE_ERROR_PLEASE_DESCRIPTION,
  },
  {
    heading: 'Video',
    name: 'video_url',
    label: 'Video url',
    typing: { keyboardType: 'url', autoCapitalize: 'none' },
    // The address is optional, so an empty answer has no fault.
    fault: ({ video_url }) =>
      video_url.length > 1 && !isValidURL(video_url) ? 'Please enter a valid url.' : undefined,
  },
];

interface Asked {
  /** Members aren't asked for their names. */
  isMember: boolean;
  hasContact: boolean;
}

/** The fields of a request, from top to bottom. */
export const requestFields = ({ isMember, hasContact }: Asked) => [
  ...(isMember ? [] : [fullName]),
  ...(hasContact ? contact : []),
  ...content,
];
