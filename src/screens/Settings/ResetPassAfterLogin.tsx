/*
 * Takes a new password twice and sends it once both entries pass their checks. The component holds
 * the texts in form, and useFaults gets the result of the rules for each of them. PasswordFields
 * draws the fields from both and reports changes through fill. After a successful change,
 * ChangePassword takes the place of this screen.
 */
import { useState } from 'react';

import { useFaults } from '@/components/form/useFaults';
import { ButtonComp } from '@/components/press/ButtonComp';
import { ApiList } from '@/core/connection/ApiList';
import { passwordFault, repeatedPasswordFault } from '@/core/text/formRules';
import { replaceScreen } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { PasswordFields } from './components/PasswordFields';
import { SettingsPage } from './components/SettingsPage';
import { SettingsText } from './components/SettingsText';
import { usePasswordChange } from './usePasswordChange';

/**
 * The keys must be the same as those of form, since PasswordFields uses them to look up each text
 * and fault.
 */
const labels = { new_password: 'Password', confirm_password: 'Confirm Password' };

/** Sets a new password after a code has been confirmed. */
export function ResetPassAfterLogin({ route }: ScreenProps<'ResetPassAfterLogin'>) {
  const [form, fill] = useState({ new_password: '', confirm_password: '' });
  // The rules run on every render with the current texts. The second one also gets the first
  // password, so editing either field can change whether the two match.
  const faults = useFaults({
    new_password: passwordFault(form.new_password),
    confirm_password: repeatedPasswordFault(form.confirm_password, form.new_password),
  });
  const { busy, changePassword } = usePasswordChange();

  async function submit() {
    // Nothing is sent while a field has a fault.
    if (faults.found()) return;
    // The form is sent as it is, so its keys are also the names of the request's fields.
    const isChanged = await changePassword({ path: ApiList.CHANGE_PASSWORD, fields: form });
    if (isChanged) replaceScreen(route, 'ChangePassword');
  }

  return (
    <SettingsPage
      title="Reset password"
      busy={busy}
      footer={<ButtonComp title="Submit" onPress={submit} />}
    >
      <SettingsText>Please enter your new password below.</SettingsText>
      <PasswordFields labels={labels} form={form} onChange={fill} faults={faults} />
    </SettingsPage>
  );
}
