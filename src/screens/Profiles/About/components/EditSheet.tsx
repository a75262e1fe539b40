import { useFaults } from '@/components/form/useFaults';
import { BottomSheet } from '@/components/overlay/BottomSheet';
import { ProgressBar } from '@/components/overlay/ProgressBar';
import { ButtonComp } from '@/components/press/ButtonComp';
import { ApiList } from '@/core/connection/ApiList';
import { saveOwnProfile } from '@/core/data/ownProfile';
import { useTask } from '@/core/hooks/useTask';
import { faultsIn, fieldsIn, type Form } from '@/shared/forms/fields';
import { FormFields } from '@/shared/forms/FormFields';

import { saveAtOnce } from '../../saveAtOnce';
import { addEntry } from '../addEntry';
import type { Editing } from '../sections';
import { inOrder, isEntry, sentBy, sheets } from '../sheets';

interface EditSheetProps extends Editing {
  form: Form;
  onFill: (change: Form) => void;
  /** If the change is still being saved, `saving` resolves to true when that has worked. */
  onClose: (saving?: Promise<boolean>) => void;
}

/** A sheet that changes a part of the member's own profile, or adds an entry. */
export function EditSheet({ sheet, form, id, onFill, onClose }: EditSheetProps) {
  const { title, adds, saves, path } = sheets[sheet];
  const fields = fieldsIn(sheets[sheet].fields, form);
  const faults = useFaults(faultsIn(inOrder(sheet, form), form));
  const { busy, run } = useTask();

  async function submit() {
    if (faults.found()) return;
    // These two choices are shown at once, so the sheet closes without waiting for the server.
    if (sheet === 'relationship') {
      const { looking_for, relationship } = form;
      return onClose(saveAtOnce(path!, fields, { looking_for, relationship }));
    }
    const answer = await run(() => {
      const question = { fields: sentBy(sheet, form, id) };
      return isEntry(sheet) && id === undefined
        ? addEntry({ path: ApiList.ADD_PROFILE_EMIT, ...question })
        : saveOwnProfile({ path: path ?? ApiList.UPDATE_PROFILE_EMIT, ...question });
    });
    if (answer?.kind === 'done') onClose();
  }

  return (
    <>
      <BottomSheet form title={title} label={fields[0].label} onClose={() => onClose()}>
        <FormFields fields={fields} form={form} onFill={onFill} faults={faults} onEnd={submit} />
        <ButtonComp title={(id === undefined && adds) || saves} onPress={submit} />
      </BottomSheet>
      {busy && <ProgressBar />}
    </>
  );
}
