/*
 * Changes the password of a signed-in member, or sends a code if the current password is
 * forgotten. The three fields live in one form object, from which the faults are worked out on
 * each render. The update goes through usePasswordChange and closes the screen on success, while
 * the request for a code leads on to the screen that checks it.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { useFaults } from '@/components/form/useFaults';
import { ButtonComp } from '@/components/press/ButtonComp';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import { showToast } from '@/core/device/toast';
import { useSubmit } from '@/core/hooks/useSubmit';
import { ConstantData } from '@/core/text/ConstantData';
import { passwordFault } from '@/core/text/formRules';
import { closeScreen, openFrom } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { PasswordFields } from './components/PasswordFields';
import { SettingsPage } from './components/SettingsPage';
import { usePasswordChange } from './usePasswordChange';

/**
 * The keys must match those of the form. The form is sent as it is, so they are also the field
 * names in the request.
 */
const labels = {
  old_password: 'Current password',
  new_password: 'New password',
  confirm_password: 'Confirm new password',
};

/** Changes the password. Members who have forgotten the current one get a code instead. */
export function ChangePassword({ route }: ScreenProps<'ChangePassword'>) {
  const [form, fill] = useState({ old_password: '', new_password: '', confirm_password: '' });
  // Undefined means that a field is in order. Two empty passwords count as equal in the last
  // check, so an empty new password is left to passwordFault.
  const faults = useFaults({
    old_password: form.old_password
      ? undefined
      : ConstantData.MESSAGE_ERROR_PLEASE_ENTER_CUR_PASSWORD,
    new_password: passwordFault(
      form.new_password,
      ConstantData.MESSAGE_ERROR_PLEASE_ENTER_NEW_PASSWORD_SIX,
    ),
    confirm_password:
      form.new_password === form.confirm_password
        ? undefined
        : ConstantData.MESSAGE_ERROR_PLEASE_ENTER_CONFIRM_PASSWORD,
  });
  const { busy, changePassword } = usePasswordChange();
  // The code has a request of its own, separate from the password change. The page is busy while
  // either of them runs.
  const code = useSubmit();

  // With a fault, nothing is sent. If the change fails, the screen stays open and the typed
  // passwords are kept for another try.
  async function update() {
    if (faults.found()) return;
    const path = ApiList.CHANGE_PASSWORD_AFTER_LOGIN;
    if (await changePassword({ path, fields: form })) closeScreen(route);
  }

  // This doesn't look at the form, so it works with empty fields. Only a `done` answer shows the
  // server's message and opens the next screen; after any other answer the member stays here.
  async function sendCode() {
    const answer = await code.submit({ path: ApiList.FORGOT_PASSWORD });
    if (answer.kind !== 'done') return;
    showToast(answer.reply.message);
    openFrom(route, 'VerifyEmailAfterLogin');
  }

  return (
    <SettingsPage
      title="Change Password"
      busy={busy || code.busy}
      footer={
        <>
          <ButtonComp title="Update Password" onPress={update} />
          <PressArea role="link" onPress={sendCode} style={styles.forgotten}>
            <Text style={[CommonStyle.fontRegular14, styles.link]}>Forgot Password?</Text>
          </PressArea>
        </>
      }
    >
      <PasswordFields labels={labels} form={form} onChange={fill} faults={faults} />
    </SettingsPage>
  );
}

const styles = StyleSheet.create({
  forgotten: { alignSelf: 'center', marginTop: moderateScale(16) },
  link: { color: Colors.Common_Red, textDecorationLine: 'underline' },
});
