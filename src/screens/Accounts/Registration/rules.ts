import { keep } from '@/components/FilteredField';
import { ConstantData } from '@/core/ConstantData';
import { emailFault, passwordFault, repeatedPasswordFault } from '@/core/formRules';

export interface RegistrationForm {
  full_name: string;
  email: string;
  phone: string;
  password: string;
  confirm_password: string;
  gender: '' | '1' | '2' | '3';
  /** "YYYY-MM-DD" */
  dob: string;
  agreed: boolean;
}

/** Where a mobile number is from. */
export interface Dialling {
  /** Without its plus sign; "" until a country is known. */
  code: string;
  /** How many digits a number has there. */
  digits: number;
}

const INDIA = '91';
const SHORTEST_NAME = 4;
const SHORTEST_NUMBER = 6;

/** What is kept of a typed mobile number: those of India begin with 6, 7, 8 or 9. */
export function keptNumber(text: string, code: string): string {
  const digits = keep.digits(text);
  return code === INDIA && Number(digits) <= 5 ? '' : digits;
}

function phoneFault(phone: string, { code, digits }: Dialling): string | undefined {
  if (phone === '') return ConstantData.MESSAGE_ERROR_PLEASE_ENTER_MOBILE;
  const fewest = code === INDIA ? digits : SHORTEST_NUMBER;
  return phone.length < fewest ? ConstantData.MESSAGE_ERROR_PLEASE_ENTER_VALID_MOBILE : undefined;
}

/** What is wrong with each field of a registration, from top to bottom. */
export function registrationFaults(form: RegistrationForm, dialling: Dialling) {
  const { full_name, email, phone, password, confirm_password, gender, dob, agreed } = form;
  const unless = (right: unknown, fault: string) => (right ? undefined : fault);
  return {
    full_name: unless(
      full_name.trim().length >= SHORTEST_NAME,
      ConstantData.MESSAGE_ERROR_PLEASE_ENTER_NAME,
    ),
    email: emailFault(email),
    phone: phoneFault(phone, dialling),
    password: passwordFault(password),
    confirm_password: repeatedPasswordFault(confirm_password, password),
    gender: unless(gender, ConstantData.MESSAGE_ERROR_PLEASE_SELECT_GENDER),
    dob: unless(dob, ConstantData.MESSAGE_ERROR_PLEASE_ENTER_BIRTHDATE),
    agreed: unless(agreed, ConstantData.MESSAGE_ERROR_PLEASE_ACCEPT_TERMS),
  };
}
