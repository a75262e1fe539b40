/*
 * Presets a `FilteredField` for email addresses; `props` are spread after the defaults, so a
 * caller can replace the return key, for example, but before `placeholder`, which stays fixed.
 */
import type { ComponentProps } from 'react';

import { FilteredField } from '@/components/form/FilteredField';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { LONGEST_EMAIL } from '@/core/text/formRules';

type FieldProps = Omit<ComponentProps<typeof FilteredField>, 'placeholder'>;

export function EmailField(props: FieldProps) {
  return (
    <FilteredField
      icon={ImageAssets.email}
      maxLength={LONGEST_EMAIL}
      keyboardType="email-address"
      autoComplete="email"
      returnKeyType="done"
      {...props}
      placeholder="Email Address"
    />
  );
}
