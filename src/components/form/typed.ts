import type { KeyboardTypeOptions } from 'react-native';

import { plainNumber } from '@/core/text/plainNumber';

const FOR_NUMBERS: KeyboardTypeOptions[] = ['numeric', 'number-pad', 'decimal-pad', 'phone-pad'];

/** What was typed into a field. If its keyboard is for numbers, the digits of all scripts become 0 to 9. */
export const typed = (text: string, keyboard: KeyboardTypeOptions = 'default') =>
  FOR_NUMBERS.includes(keyboard) ? plainNumber(text) : text;
