/*
 * Draws a form from a table of field descriptions and keeps no answers itself. Every answer is a
 * string in `form`, and a change goes up through `fill` to `onFill`, together with the other
 * answers that it changes. Typed fields and pressed ones take separate paths, because only typed
 * ones deal with the return key and with filters. The order of `fields` decides where the return
 * key leads and which two fields share a line.
 */
import dayjs from 'dayjs';
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ChoiceChips } from '@/components/form/ChoiceChips';
import { ChoiceField } from '@/components/form/ChoiceField';
import { DateField } from '@/components/form/DateField';
import { DropdownComp, type DropdownRow } from '@/components/form/DropdownComp';
import { FilteredField, keep } from '@/components/form/FilteredField';
import { leadsTo } from '@/components/form/leadsTo';
import { SwitchRow } from '@/components/form/SwitchRow';
import { TextInputComp } from '@/components/form/TextInputComp';
import type { useFaults } from '@/components/form/useFaults';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale, textBoxScale } from '@/components/theme/ScreenSizing';

import type { Field, Form } from './fields';
import type { OptionList } from './optionList';

type Faults = ReturnType<typeof useFaults<string>>;

interface FormFieldsProps {
  /** The fields that apply to the current answers, as `fieldsIn` returns them. */
  fields: Field[];
  form: Form;
  /**
   * Gets only the answers that change, so the owner has to merge them into `form`.
   */
  onFill: (change: Form) => void;
  faults: Pick<Faults, 'of' | 'goTo'>;
  /** Called by the return key of the last field, if this is a text. */
  onEnd?: () => void;
  /** For the dark background picture. */
  dark?: boolean;
}

/**
 * `kind` is missing for a single line of text, so that counts as typed too.
 */
const isTyped = ({ kind }: Field) => kind === undefined || kind === 'lines';

/** Draws the fields of a form. The return key moves from one text to the next. */
export function FormFields(props: FormFieldsProps) {
  const { fields, form, onFill, faults, onEnd, dark = false } = props;
  // After the last field `at` finds nothing, and the return key calls `onEnd`. With the fields
  // town, job and birthday, where the last is a day, it leads from town to job and closes the
  // keyboard after job.
  const returnFrom = (field: Field) => {
    const next = fields.at(fields.indexOf(field) + 1);
    if (!next) return onEnd;
    // The next field isn't typed, and the keyboard would cover it. So the return key closes the keyboard.
    return isTyped(next) ? () => faults.goTo(next.name) : undefined;
  };
  const draw = (field: Field) => {
    // Both parts go up in one call. An owner that merges into the `form` of its last render would
    // lose the first of two calls. For the same name, the value from `changes` wins, because it is
    // spread last.
    const fill = (value: string) => onFill({ [field.name]: value, ...field.changes?.(value) });
    const filled = { field, form, fill, dark, marked: faults.of(field.name) };
    return isTyped(field) ? (
      <TextField {...filled} onReturn={returnFrom(field)} />
    ) : (
      <PressedField {...filled} />
    );
  };

  return fields.map((field, index) => {
    const next = fields.at(index + 1);
    // The field before it has already drawn this one. So a field with `beside` needs a field
    // without it directly before it in `fields`, and its own heading and hint aren't shown.
    if (field.beside) return null;
    return (
      <View key={field.name} style={styles.question}>
        {field.heading !== undefined && (
          <Text
            role="heading"
            style={dark ? CommonStyle.fontMedium15White : CommonStyle.fontMedium16Grey}
          >
            {field.heading}
          </Text>
        )}
        {field.hint !== undefined && (
          <Text style={dark ? CommonStyle.fontRegular13White : CommonStyle.fontRegular13}>
            {field.hint}
          </Text>
        )}
        {next?.beside ? (
          <View style={styles.row}>
            <View style={styles.half}>{draw(field)}</View>
            <View style={styles.half}>{draw(next)}</View>
          </View>
        ) : (
          draw(field)
        )}
      </View>
    );
  });
}

/**
 * The whole form is passed on, not just one value, because days, choices and loaded lists also
 * look at other answers.
 */
interface FieldProps extends Pick<FormFieldsProps, 'form' | 'dark'> {
  field: Field;
  fill: (value: string) => void;
  marked: ReturnType<Faults['of']>;
}

interface TextFieldProps extends FieldProps {
  /** If it is missing, the return key closes the keyboard. */
  onReturn?: () => void;
}

function TextField({ field, form, fill, dark, marked, onReturn }: TextFieldProps) {
  const { name, label, placeholder, kind, typing, longest, filter = keep.all } = field;
  const isLong = kind === 'lines';
  // Later entries win: the settings of the field override `marked`, and the return key, value and
  // length override both.
  const text = {
    ...marked,
    ...typing,
    // In a long text the return key begins a new line.
    ...(isLong ? { returnKeyType: 'default' as const } : onReturn && leadsTo(onReturn)),
    value: form[name],
    maxLength: longest,
  };
  // On a dark background a label without a placeholder moves into the empty field, so that it
  // doesn't appear twice. `FilteredField` is given the filter, while the light field has its text
  // filtered here before `fill`.
  return dark ? (
    <FilteredField
      {...text}
      label={placeholder === undefined ? undefined : label}
      placeholder={placeholder ?? label}
      multiline={isLong}
      tall={field.tall}
      before={field.before}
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

function PressedField({ field, form, fill, dark, marked }: FieldProps) {
  // `yesterday` is declared further down, which works because a default is evaluated only when the
  // component is drawn.
  const { name, label, kind, choices = {}, after, latest = yesterday } = field;
  const value = form[name];
  // The kind `content` has no branch of its own and shows just `field.content`. A switch is on
  // only for "1", so an empty answer shows as off. A day with `after` stays disabled until that
  // other day is given, which then becomes the earliest one.
  return (
    <ChoiceField dark={dark} {...marked}>
      {field.content}
      {kind === 'switch' && (
        <SwitchRow
          dark={dark}
          label={label}
          on={value === '1'}
          onChange={(on) => fill(on ? '1' : '0')}
        />
      )}
      {kind === 'choice' && (
        <ChoiceChips
          dark={dark}
          title={label}
          choices={choices}
          value={value}
          disabled={field.follows?.(form)}
          onChange={fill}
        />
      )}
      {kind === 'pick' && <PickedField field={field} form={form} fill={fill} dark={dark} />}
      {kind === 'day' && (
        <DateField
          dark={dark}
          title={label}
          placeholder={field.placeholder}
          value={value}
          earliest={after && form[after] ? dayjs(form[after]).toDate() : undefined}
          latest={latest(form)}
          disabled={after !== undefined && !form[after]}
          onChange={fill}
        />
      )}
    </ChoiceField>
  );
}

function PickedField({ field, form, fill, dark }: Omit<FieldProps, 'marked'>) {
  const { name, label, placeholder = label, options = [], list, searchable } = field;
  const picker = {
    light: !dark,
    label,
    title: placeholder,
    rowOf: (row: DropdownRow) => row,
    value: form[name],
    // Options may have numbers as ids, but a form holds strings: the id 4 is compared and stored
    // as "4". Without the conversion it would never equal the current answer.
    onChange: ({ id }: DropdownRow) => {
      // Choosing the same option again must not clear the answers that depend on it.
      if (String(id) !== form[name]) fill(String(id));
    },
    searchable,
  };
  return list ? (
    <ListDropdown {...picker} list={list} form={form} />
  ) : (
    <DropdownComp {...picker} options={options} />
  );
}

interface ListDropdownProps extends Omit<
  ComponentProps<typeof DropdownComp<DropdownRow>>,
  'options'
> {
  list: OptionList;
  form: Form;
}

/**
 * A component of its own, because `useOptions` is a hook and `PickedField` needs it only for
 * fields with a `list`. Its result is spread last, so it wins over the same props in `picker`.
 */
const ListDropdown = ({ list, form, ...picker }: ListDropdownProps) => (
  <DropdownComp {...picker} {...list.useOptions(form)} />
);

/**
 * Worked out at each drawing, so the limit moves on when a form stays open past midnight.
 */
const yesterday = () => dayjs().subtract(1, 'day').toDate();

/**
 * Before scaling, two halves and their gap need 120 + 12 + 120 = 252. In a narrower row the second
 * half wraps, and each grows to the full width.
 */
const styles = StyleSheet.create({
  // The form has its own space between fields.
  text: { marginVertical: 0 },
  question: { gap: moderateScale(8) },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: moderateScale(12) },
  // Large text needs the whole width.
  half: { flexGrow: 1, flexBasis: textBoxScale(120) },
});
