import dayjs from 'dayjs';
import { StyleSheet } from 'react-native';

import { ChoiceChips } from '@/components/form/ChoiceChips';
import { ChoiceField } from '@/components/form/ChoiceField';
import { DateField } from '@/components/form/DateField';
import { SwitchRow } from '@/components/form/SwitchRow';
import { TextInputComp } from '@/components/form/TextInputComp';
import { type FieldHandle, useFaults } from '@/components/form/useFaults';
import { BottomSheet } from '@/components/overlay/BottomSheet';
import { ProgressBar } from '@/components/overlay/ProgressBar';
import { ButtonComp } from '@/components/press/ButtonComp';
import { ApiList } from '@/core/connection/ApiList';
import { saveOwnProfile, saveProfileFields } from '@/core/data/ownProfile';
import { useTask } from '@/core/hooks/useTask';

import { addEntry } from '../addEntry';
import type { Editing } from '../sections';
import { type Field, fieldsIn, type Form, inOrder, isEntry, sentBy, sheets } from '../sheets';

interface EditSheetProps extends Editing {
  form: Form;
  onFill: (change: Form) => void;
  onClose: () => void;
}

/** Changes something of the own profile, or adds to it. It stays open until the server has it. */
export function EditSheet({ sheet, form, id, onFill, onClose }: EditSheetProps) {
  const { title, adds, saves, path } = sheets[sheet];
  const fields = fieldsIn(sheet, form);
  const faults = useFaults(
    Object.fromEntries(inOrder(fields).map(({ name, fault }) => [name, fault?.(form)])),
  );
  const { busy, run } = useTask();

  async function submit() {
    if (faults.found()) return;
    if (sheet === 'relationship') {
      onClose();
      return saveRelationship(form);
    }
    const fields = sentBy(sheet, form, id);
    const answer = await run(() =>
      isEntry(sheet) && id === undefined
        ? addEntry({ path: ApiList.ADD_PROFILE_EMIT, fields })
        : saveOwnProfile({ path: path ?? ApiList.UPDATE_PROFILE_EMIT, fields }),
    );
    if (answer?.kind === 'done') onClose();
  }

  return (
    <>
      <BottomSheet form title={title} label={fields[0].label} onClose={onClose}>
        {fields.map((field, index) => {
          const next = fields.at(index + 1);
          return (
            <SheetField
              key={field.name}
              {...faults.of(field.name)}
              field={field}
              form={form}
              onFill={onFill}
              // What isn't typed lies beneath the keyboard, which closes.
              onReturn={
                next?.kind ? undefined : () => (next ? faults.goTo(next.name) : void submit())
              }
            />
          );
        })}
        <ButtonComp title={(id === undefined && adds) || saves} onPress={submit} />
      </BottomSheet>
      {busy && <ProgressBar />}
    </>
  );
}

/** Shows at once, and goes back when the server doesn't take it. */
function saveRelationship({ looking_for, relationship }: Form) {
  const codes = { looking_for: Number(looking_for), relationship: Number(relationship) };
  void saveProfileFields(ApiList.UPDATE_RELATION_PROFILE, { looking_for, relationship }, codes);
}

interface SheetFieldProps extends Pick<EditSheetProps, 'form' | 'onFill'> {
  field: Field;
  fault?: string;
  ref: (field: FieldHandle | null) => void;
  /** Without it, the return key closes the keyboard. */
  onReturn?: () => void;
}

function SheetField({ field, form, onFill, onReturn, ...marked }: SheetFieldProps) {
  const { name, label, kind, after, latest = yesterday } = field;
  const value = form[name];
  const fill = (text: string) => onFill({ [name]: text });

  if (kind === undefined) {
    return (
      <TextInputComp
        {...marked}
        label={label}
        containerStyle={styles.line}
        value={value}
        maxLength={field.longest}
        submitBehavior={onReturn ? 'submit' : 'blurAndSubmit'}
        onChangeTxt={fill}
        onSubmitEditing={onReturn}
      />
    );
  }
  return (
    <ChoiceField {...marked}>
      {kind === 'switch' && (
        <SwitchRow label={label} on={value === '1'} onChange={(on) => fill(on ? '1' : '0')} />
      )}
      {kind === 'choice' && (
        <ChoiceChips title={label} choices={field.choices!} value={value} onChange={fill} />
      )}
      {kind === 'day' && (
        <DateField
          title={label}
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

const styles = StyleSheet.create({
  // The sheet keeps its fields apart.
  line: { marginVertical: 0 },
});

const yesterday = () => dayjs().subtract(1, 'day').toDate();
