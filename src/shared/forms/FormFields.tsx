import dayjs from 'dayjs';
import { Fragment } from 'react';
import { StyleSheet, Text } from 'react-native';

import { ChoiceChips } from '@/components/form/ChoiceChips';
import { ChoiceField } from '@/components/form/ChoiceField';
import { DateField } from '@/components/form/DateField';
import { DropdownComp } from '@/components/form/DropdownComp';
import { FilteredField, keep } from '@/components/form/FilteredField';
import { leadsTo } from '@/components/form/leadsTo';
import { SwitchRow } from '@/components/form/SwitchRow';
import { TextInputComp } from '@/components/form/TextInputComp';
import type { useFaults } from '@/components/form/useFaults';
import { CommonStyle } from '@/components/theme/CommonStyle';

import type { Field, Form } from './fields';

type Faults = ReturnType<typeof useFaults<string>>;

interface FormFieldsProps {
  /** Those that the form has as it is filled in now. */
  fields: Field[];
  form: Form;
  onFill: (change: Form) => void;
  faults: Pick<Faults, 'of' | 'goTo'>;
  /** The return key of a text at the end. */
  onEnd?: () => void;
  /** For the dark background picture. */
  dark?: boolean;
}

const isTyped = ({ kind }: Field) => kind === undefined || kind === 'lines';

/** The fields of a form out of a table. The return key leads from text to text. */
export function FormFields({ fields, faults, onEnd, dark = false, ...filled }: FormFieldsProps) {
  return fields.map((field, index) => {
    const next = fields.at(index + 1);
    // What isn't typed lies beneath the keyboard, which closes.
    const goOn = next ? isTyped(next) && (() => faults.goTo(next.name)) : onEnd;
    const props = { ...filled, field, dark, marked: faults.of(field.name) };
    return (
      <Fragment key={field.name}>
        {field.heading !== undefined && (
          <Text
            role="heading"
            style={dark ? CommonStyle.fontMedium15White : CommonStyle.fontMedium16Grey}
          >
            {field.heading}
          </Text>
        )}
        {isTyped(field) ? (
          <TextField {...props} onReturn={goOn || undefined} />
        ) : (
          <PressedField {...props} />
        )}
      </Fragment>
    );
  });
}

interface FieldProps extends Pick<FormFieldsProps, 'form' | 'onFill' | 'dark'> {
  field: Field;
  marked: ReturnType<Faults['of']>;
}

interface TextFieldProps extends FieldProps {
  /** Without it, the return key closes the keyboard. */
  onReturn?: () => void;
}

function TextField({ field, form, onFill, dark, marked, onReturn }: TextFieldProps) {
  const { name, label, placeholder, kind, typing, longest, filter = keep.all } = field;
  const isLong = kind === 'lines';
  const text = {
    ...marked,
    ...typing,
    // On several lines it begins another one.
    ...(isLong ? { returnKeyType: 'default' as const } : onReturn && leadsTo(onReturn)),
    value: form[name],
    maxLength: longest,
  };
  const fill = (typed: string) => onFill({ [name]: typed });
  return dark ? (
    <FilteredField
      {...text}
      placeholder={label}
      multiline={isLong}
      filter={filter}
      onChangeText={fill}
    />
  ) : (
    <TextInputComp
      {...text}
      label={label}
      placeholder={placeholder}
      multiLine={isLong}
      onChangeTxt={(typed) => fill(filter(typed))}
      containerStyle={styles.text}
    />
  );
}

function PressedField({ field, form, onFill, dark, marked }: FieldProps) {
  const { name, label, kind, choices = {}, options = [], after, latest = yesterday } = field;
  const value = form[name];
  const fill = (chosen: string) => onFill({ [name]: chosen });
  return (
    <ChoiceField dark={dark} {...marked}>
      {kind === 'switch' && (
        <SwitchRow
          dark={dark}
          label={label}
          on={value === '1'}
          onChange={(on) => fill(on ? '1' : '0')}
        />
      )}
      {kind === 'choice' && (
        <ChoiceChips dark={dark} title={label} choices={choices} value={value} onChange={fill} />
      )}
      {kind === 'pick' && (
        <DropdownComp
          light={!dark}
          label={label}
          title={field.placeholder ?? label}
          options={options}
          rowOf={(option) => option}
          value={value}
          onChange={({ id }) => fill(String(id))}
        />
      )}
      {kind === 'day' && (
        <DateField
          dark={dark}
          title={label}
          placeholder={field.placeholder}
          value={value}
          earliest={after && form[after] ? dayjs(form[after]).toDate() : undefined}
          latest={latest()}
          disabled={after !== undefined && !form[after]}
          onChange={fill}
        />
      )}
    </ChoiceField>
  );
}

const yesterday = () => dayjs().subtract(1, 'day').toDate();

const styles = StyleSheet.create({
  // The form keeps its fields apart.
  text: { marginVertical: 0 },
});
