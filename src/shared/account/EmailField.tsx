import type { ComponentProps } from 'react';

import { FilteredField } from '@/components/FilteredField';
import { Pictures } from '@/components/ImageAssets';
import { LONGEST_EMAIL } from '@/core/formRules';

type FieldProps = Omit<ComponentProps<typeof FilteredField>, 'placeholder'>;

export function EmailField(props: FieldProps) {
  return (
    <FilteredField
      icon={Pictures.email}
      maxLength={LONGEST_EMAIL}
      keyboardType="email-address"
      autoComplete="email"
      returnKeyType="done"
      {...props}
      placeholder="Email Address"
    />
  );
}
