import type { ComponentProps } from 'react';

import { type FilteredField, keep } from '@/components/form/FilteredField';
import type { RequestForm } from '@/core/records/requests';
import { ConstantData } from '@/core/text/ConstantData';
import { emailFault } from '@/core/text/formRules';

export type FieldName = keyof RequestForm;

export const emptyForm: RequestForm = {
  full_name: '',
  email: '',
  phone: '',
  address1: '',
  address2: '',
  subject: '',
  description: '',
  video_url: '',
};

const LABEL = /[a-z\d]+(?:-+[a-z\d]+)*/.source;
const HOST = `(?:(?:${LABEL}\\.)+[a-z]{2,}|(?:\\d{1,3}\\.){3}\\d{1,3})`;
const WEB_ADDRESS = new RegExp(
  `^(?:https?://)?${HOST}(?::\\d+)?(?:/[-a-z\\d%_.~+]*)*(?:\\?[-;&a-z\\d%_.~+=]*)?(?:#[-a-z\\d_]*)?$`,
  'i',
);

export const isValidURL = (text: string) => WEB_ADDRESS.test(text);

function phoneFault(phone: string) {
  if (phone === '') return ConstantData.MESSAGE_ERROR_PLEASE_ENTER_MOBILE;
  return phone.length < 6 ? ConstantData.MESSAGE_ERROR_PLEASE_ENTER_VALID_MOBILE : undefined;
}

interface RequestField extends Omit<
  ComponentProps<typeof FilteredField>,
  'value' | 'onChangeText'
> {
  /** Above the field. */
  title?: string;
  /** What is wrong with it, if anything. */
  check?: (form: RequestForm) => string | false | undefined;
}

const sentence = { filter: keep.all, autoCapitalize: 'sentences' } as const;

/** The fields of all requests, from top to bottom. */
export const requestFields: Record<FieldName, RequestField> = {
  full_name: {
    placeholder: 'Full Name *',
    filter: keep.letters,
    maxLength: 30,
    autoComplete: 'name',
    autoCapitalize: 'words',
    check: ({ full_name }) =>
      full_name.trim().length < 4 && ConstantData.MESSAGE_ERROR_PLEASE_ENTER_NAME,
  },
  email: {
    placeholder: 'Email *',
    maxLength: 40,
    keyboardType: 'email-address',
    autoComplete: 'email',
    check: ({ email }) => emailFault(email),
  },
  phone: {
    placeholder: 'Mobile Number *',
    filter: keep.digits,
    maxLength: 15,
    keyboardType: 'phone-pad',
    autoComplete: 'tel',
    check: ({ phone }) => phoneFault(phone),
  },
  address1: {
    ...sentence,
    placeholder: 'Address Line 1 *',
    maxLength: 60,
    autoComplete: 'address-line1',
    check: ({ address1, address2 }) =>
      !(address1 + address2).trim() && ConstantData.MESSAGE_ERROR_PLEASE_ENTER_ADDRESS,
  },
  address2: {
    ...sentence,
    placeholder: 'Address Line 2',
    maxLength: 60,
    autoComplete: 'address-line2',
  },
  subject: {
    ...sentence,
    placeholder: 'Subject *',
    maxLength: 60,
    check: ({ subject }) => !subject.trim() && ConstantData.MESSAGE_ERROR_PLEASE_SUBJECT,
  },
  description: {
    ...sentence,
    placeholder: 'Description *',
    maxLength: 2000,
    multiline: true,
    check: ({ description }) =>
      !description.trim() && ConstantData.MESSAGE_ERROR_PLEASE_DESCRIPTION,
  },
  video_url: {
    title: 'Video',
    placeholder: 'Video url',
    filter: keep.all,
    keyboardType: 'url',
    check: ({ video_url }) =>
      video_url.length > 1 && !isValidURL(video_url) && 'Please enter a valid url.',
  },
};
