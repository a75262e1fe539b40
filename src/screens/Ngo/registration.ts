import type { FormFields } from '@/core/connection/request';
import type { NgoRegistrationForm } from '@/core/records/ngo';
import type { FilePart } from '@/platform/files/files';
import type { Dialling } from '@/shared/account/personRules';
import type { Form } from '@/shared/forms/fields';
import { formInSteps } from '@/shared/forms/formInSteps';

import { numbered } from './pictureNames';

interface Answers {
  form: Form;
  /** The country of the phone number. */
  dialling?: Dialling;
  members: string[];
  certificates: FilePart[];
  cover?: FilePart;
  gallery: FilePart[];
  /** The form as it was sent before. The NGO may be registered, even if no answer came. */
  unanswered?: FormFields;
}

const names = [
  ...['ngoName', 'ngoType', 'phone', 'aboutNgo', 'addressLineOne', 'addressLineTwo', 'member'],
  ...['ngoWorkDetails', 'fundTaken', 'fundGiven'],
];

const blank: Answers = {
  form: Object.fromEntries(names.map((name) => [name, ''])),
  members: [],
  certificates: [],
  gallery: [],
};

/** The steps of the registration, and the answers so far. */
export const registration = formInSteps(['NgoRegistration', 'NgoResgistationSubmit'], blank);

type Details = Pick<Answers, 'form' | 'certificates' | 'cover' | 'gallery'>;

/** The form that registers an NGO, in the order that the server expects. */
export function registrationForm(
  { input, memberData, ngoType, MobileNo, typeSelected }: NgoRegistrationForm,
  { form, cover, certificates, gallery }: Details,
) {
  return {
    name: input.ngoName,
    ngo_type: ngoType.id,
    about: input.aboutNgo,
    address1: input.addressLineOne,
    address2: input.addressLineTwo,
    member: JSON.stringify(memberData),
    work_details: form.ngoWorkDetails,
    fund_taken: form.fundTaken,
    fund_given: form.fundGiven,
    phone: MobileNo,
    country_code: typeSelected,
    banner: cover && numbered(cover),
    'certificate[]': certificates.map(numbered),
    'gallery[]': gallery.map(numbered),
  };
}
