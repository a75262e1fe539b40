/*
 * A preset of the filtered text field for passwords. The default filter of that field still
 * applies, so spaces are dropped unless the caller passes another `filter`.
 */
import type { ComponentProps } from 'react';

import { LONGEST_PASSWORD } from '@/core/text/formRules';

import { Pictures } from '../picture/ImageAssets';
import { FilteredField } from './FilteredField';

type FieldProps = Omit<ComponentProps<typeof FilteredField>, 'placeholder'> & {
  placeholder?: string;
};

/** A password field with a button that shows the password. */
export function PasswordField({ placeholder = 'Password', ...props }: FieldProps) {
  // Props after the spread win, those before it are defaults a caller can replace.
  return (
    <FilteredField
      secret
      icon={Pictures.lock}
      maxLength={LONGEST_PASSWORD}
      autoComplete="current-password"
      {...props}
      placeholder={placeholder}
    />
  );
}
