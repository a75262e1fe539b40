/*
 * Checks the code from the member's email before a new password can be set. useCode holds the
 * typed code and its fault and offers the resending, while verify sends the code as otp. A 'done'
 * answer replaces this screen with ResetPassAfterLogin; with any other the member stays here. The
 * button sits in the footer of SettingsPage, which disappears while the keyboard is open.
 */
import { Keyboard, StyleSheet, View } from 'react-native';

import { OtpComponent } from '@/components/form/OtpComponent';
import { ResendCode } from '@/components/form/ResendCode';
import { useCode } from '@/components/form/useCode';
import { ButtonComp } from '@/components/press/ButtonComp';
import { ApiList } from '@/core/connection/ApiList';
import { useSubmit } from '@/core/hooks/useSubmit';
import { CODE_LENGTH } from '@/core/text/formRules';
import { replaceScreen } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { SettingsPage, SIDE } from './components/SettingsPage';
import { SettingsText } from './components/SettingsText';

/** Asks for the code that lets a member set a new password without the old one. */
export function VerifyEmailAfterLogin({ route }: ScreenProps<'VerifyEmailAfterLogin'>) {
  const { busy, submit } = useSubmit();
  // useCode gets the same submit that verify uses, not a second one with a busy state of its own.
  const { code, isIncomplete, resend, step } = useCode(submit);

  /** Closes the keyboard after the last digit, since it hides the button. */
  function type(text: string) {
    // The text is stored first, whatever its length; closing the keyboard is an extra step. With a
    // code length of 6, "12345" leaves the keyboard open and "123456" closes it, which brings the
    // footer with Verify back. Keyboard.isVisible avoids a dismissal when no keyboard is shown.
    step.onChangeCode(text);
    if (text.length === CODE_LENGTH && Keyboard.isVisible()) Keyboard.dismiss();
  }

  async function verify() {
    // Both the button and the keyboard's submit key end up here, so a code that is too short has
    // to be stopped at this point.
    if (isIncomplete()) return;
    const answer = await submit({ path: ApiList.EMAIL_VERIFY, fields: { otp: code } });
    if (answer.kind === 'done') replaceScreen(route, 'ResetPassAfterLogin');
  }

  return (
    <SettingsPage
      title="Change Password"
      busy={busy}
      footer={
        <>
          <ButtonComp title="Verify" onPress={verify} />
          <ResendCode
            light
            countdown={step.countdown}
            onResend={() => void resend({ path: ApiList.FORGOT_PASSWORD, token: 'member' })}
          />
        </>
      }
    >
      <SettingsText>Enter the 6-digit code sent to your registered email.</SettingsText>
      <View style={styles.code}>
        <OtpComponent
          light
          ref={step.ref}
          fault={step.fault}
          value={code}
          onChangeText={type}
          onSubmitEditing={verify}
        />
      </View>
    </SettingsPage>
  );
}

const styles = StyleSheet.create({ code: { marginHorizontal: SIDE } });
