/*
 * Holds the fields of the registration form and works out what is wrong with them. It keeps no
 * state, so it can be run afresh on every render and tested without a screen.
 */
import { ConstantData } from '@/core/text/ConstantData';
import { passwordFault, repeatedPasswordFault } from '@/core/text/formRules';
import { type Dialling, type Person, personFaults } from '@/shared/account/personRules';

/**
 * Adds the login and personal entries to the name, email and phone that other forms share.
 */
export interface RegistrationForm extends Person {
  password: string;
  confirm_password: string;
  /**
   * '' means that nothing has been chosen yet, and it counts as a mistake.
   */
  gender: '' | '1' | '2' | '3';
  /** "YYYY-MM-DD" */
  dob: string;
  agreed: boolean;
}

/** The message for each field of the registration with a mistake, in the order of the form. */
export function registrationFaults(form: RegistrationForm, dialling: Dialling) {
  const { password, confirm_password, gender, dob, agreed } = form;
  // Treats '' and false alike as missing, so it fits the gender, the birthday and the consent. It
  // doesn't check how a birthday is written.
  const unless = (right: unknown, fault: string) => (right ? undefined : fault);
  return {
    ...personFaults(form, dialling),
    password: passwordFault(password),
    confirm_password: repeatedPasswordFault(confirm_password, password),
    gender: unless(gender, ConstantData.MESSAGE_ERROR_PLEASE_SELECT_GENDER),
    dob: unless(dob, ConstantData.MESSAGE_ERROR_PLEASE_ENTER_BIRTHDATE),
    agreed: unless(agreed, ConstantData.MESSAGE_ERROR_PLEASE_ACCEPT_TERMS),
  };
}
