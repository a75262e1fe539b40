import type { ReactNode } from 'react';
import type { TextInputProps } from 'react-native';

import type { DropdownRow } from '@/components/form/DropdownComp';
import { lengthFault } from '@/core/text/formRules';

import type { OptionList } from './optionList';

/** What stands in the fields of a form, by their names. A switch is "1" or "0". */
export type Form = Record<string, string>;

/** A row of the table that a form is drawn from. */
export interface Field {
  /** As the server calls it, too. */
  name: string;
  label: string;
  /** Stands above it, and above what follows. */
  heading?: string;
  /** Explains what to answer, below the heading. */
  hint?: string;
  /** Shares the line of the field before it, where texts aren't large. */
  beside?: boolean;
  /** A line of text unless told otherwise. */
  kind?: 'lines' | 'switch' | 'day' | 'choice' | 'pick' | 'content';
  /** What no table holds, such as an upload. It names itself. */
  content?: ReactNode;
  /** Shown while it is empty. On a dark ground a text without one shows its label there. */
  placeholder?: string;
  /** How the keyboard helps with a text. */
  typing?: Pick<TextInputProps, 'keyboardType' | 'autoComplete' | 'autoCapitalize'>;
  /** Has room for a long text. */
  tall?: boolean;
  /** The most letters that a text may have. */
  longest?: number;
  /** What is kept of a text as it is typed; all of it unless told otherwise. */
  filter?: (text: string) => string;
  /** Stands before a text on a dark ground, such as a dialling code. */
  before?: ReactNode;
  /** A few answers that stand side by side, by their codes. */
  choices?: Record<string, string>;
  /** Many, one of which is picked in a sheet. */
  options?: readonly DropdownRow[];
  /** Those come from the server instead. */
  list?: OptionList;
  /** False where the many are quickly looked through. */
  searchable?: boolean;
  /** The last day that can be chosen; yesterday unless told otherwise. */
  latest?: (form: Form) => Date;
  /** The field whose day comes first. */
  after?: string;
  /** Otherwise it is neither shown nor sent. */
  when?: (form: Form) => boolean;
  /** Its answer follows from another one. */
  follows?: (form: Form) => boolean;
  /** Which other answers change with this one. */
  changes?: (value: string) => Form;
  /** What is wrong with it, if anything. */
  fault?: (form: Form) => string | undefined;
}

/** A field that can't stay empty, or hold nothing but blanks. */
export const needed = (
  name: string,
  label: string,
  missing: string,
  more?: Partial<Field>,
): Field => ({
  name,
  label,
  fault: (form) => (form[name]?.trim() ? undefined : missing),
  ...more,
});

/** A chosen code as a form holds it; "" where it stands for none of the choices. */
export const codeIn = (choices: Record<string, string>, code: string | number) =>
  code in choices ? String(code) : '';

/** The fields that a form has as it is filled in now. */
export const fieldsIn = <Row extends Field>(fields: Row[], form: Form) =>
  fields.filter(({ when }) => !when || when(form));

/** What is wrong with each field, in their order; for `useFaults`. */
export const faultsIn = (fields: Field[], form: Form) =>
  Object.fromEntries(
    fields.map(({ name, longest, fault }) => [
      name,
      fault?.(form) ?? lengthFault(form[name] ?? '', longest),
    ]),
  );
