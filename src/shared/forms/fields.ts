import type { ReactNode } from 'react';
import type { TextInputProps } from 'react-native';

import type { DropdownRow } from '@/components/form/DropdownComp';
import { lengthFault } from '@/core/text/formRules';

import type { OptionList } from './optionList';

/** The values of a form by the names of its fields. A switch is "1" or "0". */
export type Form = Record<string, string>;

/** Describes a field. Forms are drawn from tables of these descriptions. */
export interface Field {
  /** The server uses the same name. */
  name: string;
  label: string;
  /** A heading above this field, and for those that follow. */
  heading?: string;
  /** Explains what to answer, below the heading. */
  hint?: string;
  /** Shares a line with the field before it, unless text is large. */
  beside?: boolean;
  /** A line of text by default. */
  kind?: 'lines' | 'switch' | 'day' | 'choice' | 'pick' | 'content';
  /** For the kind `content`: anything else, such as an upload, with a label of its own. */
  content?: ReactNode;
  /** Shown while the field is empty. Texts on a dark background show their label by default. */
  placeholder?: string;
  /** Keyboard settings for a text. */
  typing?: Pick<TextInputProps, 'keyboardType' | 'autoComplete' | 'autoCapitalize'>;
  /** Makes room for a long text. */
  tall?: boolean;
  /** The most letters that a text may have. */
  longest?: number;
  /** Filters a text as it is typed. */
  filter?: (text: string) => string;
  /** Comes before a text on a dark background, such as a dialling code. */
  before?: ReactNode;
  /** For the kind `choice`: the few answers by their codes. */
  choices?: Record<string, string>;
  /** For the kind `pick`: the many answers, listed in a sheet. */
  options?: readonly DropdownRow[];
  /** The same as `options`, but loaded from the server. */
  list?: OptionList;
  /** False if the list is short enough to need no search. */
  searchable?: boolean;
  /** For the kind `day`: the last one that can be chosen, which is yesterday by default. */
  latest?: (form: Form) => Date;
  /** For the kind `day`: the name of a field whose day has to be earlier. */
  after?: string;
  /** While this is false, the field is neither shown nor sent. */
  when?: (form: Form) => boolean;
  /** While this is true, the answer follows from another one and can't be changed. */
  follows?: (form: Form) => boolean;
  /** Other answers that change along with this one. */
  changes?: (value: string) => Form;
  /** The message if the answer has a mistake. */
  fault?: (form: Form) => string | undefined;
}

/** A field that can't be left empty. Spaces count as an answer. */
export const needed = (
  name: string,
  label: string,
  missing: string,
  more?: Partial<Field>,
): Field => ({
  name,
  label,
  fault: (form) => (form[name] ? undefined : missing),
  ...more,
});

/** A text field that has to contain more than spaces. */
export const written: typeof needed = (name, label, missing, more) =>
  needed(name, label, missing, {
    fault: (form) => (form[name].trim() ? undefined : missing),
    ...more,
  });

/** A code as a form holds it, or "" if it isn't one of the choices. */
export const codeIn = (choices: Record<string, string>, code: string | number) =>
  Object.hasOwn(choices, code) ? String(code) : '';

/** The fields that apply to the current answers. */
export const fieldsIn = <Row extends Field>(fields: Row[], form: Form) =>
  fields.filter(({ when }) => !when || when(form));

/** The message for each field with a mistake, in order, for `useFaults`. */
export const faultsIn = (fields: Field[], form: Form) =>
  Object.fromEntries(
    fields.map(({ name, longest, fault }) => [
      name,
      fault?.(form) ?? lengthFault(form[name] ?? '', longest),
    ]),
  );
