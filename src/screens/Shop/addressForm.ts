/*
 * Describes the address form as data: each field carries its label, typing hints and a check of
 * its own text. `upTo` makes the common check, and `checked` joins a check with its message to
 * form a field. A field without a `fault`, such as the landmark, is optional.
 */
import { validate_number } from '@/core/text/formRules';
import type { Field } from '@/shared/forms/fields';

/**
 * Makes a check that accepts 1 to `longest` characters, so an empty text fails: `upTo(30)` accepts
 * 30 characters and refuses 31.
 */
const upTo = (longest: number) => (text: string) => text !== '' && text.length <= longest;

const checked = (
  name: string,
  label: string,
  isRight: (text: string) => boolean,
  fault: string,
  more?: Partial<Field>,
): Field => ({
  name,
  label,
  placeholder: label,
  longest: 50,
  // Reads the form by the field's own name, so that name must be the key under which the form
  // keeps the text. Undefined means that the text is right.
  fault: (form) => (isRight(form[name]) ? undefined : fault),
  ...more,
});

const numeric = { keyboardType: 'numeric' } as const;

/** The fields of an address, with the names that the server expects. */
export const addressFields: Field[] = [
  checked('name', 'Your Name*', upTo(30), "Name Can't Be Empty.", {
    heading: 'Contact Info',
    placeholder: 'First Name',
    typing: { autoComplete: 'name', autoCapitalize: 'words' },
  }),
  checked(
    'mobile',
    'Phone Number',
    (text) => text !== '' && validate_number(text),
    'Invalid/Empty Mobile Number.',
    { placeholder: 'Number', typing: { ...numeric, autoComplete: 'tel' } },
  ),
  checked(
    'pin',
    'Pin Code*',
    (text) => text.length === 6 && /^-?\d+$/.test(text),
    'Invalid/Empty PinCode.',
    {
      heading: 'Address Info',
      placeholder: 'Pin Code',
      longest: 6,
      typing: { ...numeric, autoComplete: 'postal-code' },
    },
  ),
  checked('city', 'City', upTo(30), 'Empty City.'),
  checked('state_id', 'State', upTo(30), 'Empty State.', { beside: true }),
  checked(
    'address',
    'Flat no./ Building no.',
    upTo(80),
    'Empty Flat, House no, Building, Company, Apartment.',
  ),
  checked('town', 'Locality / Area / Street', upTo(30), 'Empty Area, Street, Sector, Village.'),
  { name: 'landmark', label: 'Landmark (Optional)', placeholder: 'Landmark', longest: 50 },
];
