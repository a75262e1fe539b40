/*
 * Checks which mistake the registration form reports first and which characters of a typed phone
 * number are kept. Each case of the first table changes a few entries of one valid form, so a
 * message can be traced to that change.
 */
import { ConstantData } from '@/core/text/ConstantData';
import { keptNumber } from '@/shared/account/personRules';

import { registrationFaults, type RegistrationForm } from '../rules';

/**
 * Valid as it stands with the Indian dialling code, which the first case proves. An entry that
 * breaks a rule here would upset the other cases too.
 */
const form: RegistrationForm = {
  full_name: 'Joel',
  email: 'joel.berg@vellora.test',
  phone: '9876543210',
  password: 'blessed1',
  confirm_password: 'blessed1',
  gender: '3',
  dob: '1990-02-28',
  agreed: true,
};
/**
 * The cases below show that India needs its full ten digits, while for the other country six of
 * the eight are accepted and five are not.
 */
const india = { code: '91', digits: 10 };
const norway = { code: '47', digits: 8 };

describe('a registration', () => {
  it.each([
    ['is complete', {}, india, undefined],
    ['has a short name between blanks', { full_name: '  Joe  ' }, india, 'ENTER_NAME'],
    ['has no number', { phone: '' }, india, 'ENTER_MOBILE'],
    ['has a digit too few for India', { phone: '987654321' }, india, 'ENTER_VALID_MOBILE'],
    ['has six digits elsewhere', { phone: '987654' }, norway, undefined],
    ['has five digits elsewhere', { phone: '98765' }, norway, 'ENTER_VALID_MOBILE'],
    ['has two passwords', { confirm_password: 'blessed2' }, india, 'ENTER_CONFIRM_PASSWORD'],
    ['lacks a gender, a birthday and consent', { gender: '', dob: '' }, india, 'SELECT_GENDER'],
    ['lacks consent', { agreed: false }, india, 'ACCEPT_TERMS'],
  ] as const)('%s', (_name, change, dialling, fault) => {
    // The table holds just the end of the message's key. Where no fault is expected, this stays
    // undefined, which is also what find returns when there is no message.
    const message = fault && ConstantData[`MESSAGE_ERROR_PLEASE_${fault}`];
    const faults = Object.values(registrationFaults({ ...form, ...change }, dialling));
    // Tests the order as well as the message: with neither gender nor birthday, both are faulty
    // and the gender has to come first.
    expect(faults.find(Boolean)).toBe(message);
  });
});

// Separators are dropped, so "98-76 5" becomes "98765". A leading 5 is refused with the code 91
// but kept with 47.
it.each([
  ['5', '91', ''],
  ['6', '91', '6'],
  ['98-76 5', '91', '98765'],
  ['5', '47', '5'],
])('keeps of the number %j with the code %s: %j', (typed, code, kept) => {
  expect(keptNumber(typed, code)).toBe(kept);
});
