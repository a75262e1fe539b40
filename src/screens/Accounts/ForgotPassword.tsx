/*
 * Asks for the email address of an account and has a code sent to it. The button and the
 * keyboard's submit key both run `sendCode`, which checks the field, sends the request and stores
 * the temporary token from the reply. It then opens the screen where the code is verified, passing
 * the address along.
 */
import { useState } from 'react';

import { useFaults } from '@/components/form/useFaults';
import { DarkPage } from '@/components/page/DarkPage';
import { WhiteButton } from '@/components/press/WhiteButton';
import { ApiList } from '@/core/connection/ApiList';
import { ManageData } from '@/core/connection/ManageData';
import { showToast } from '@/core/device/toast';
import { useSubmit } from '@/core/hooks/useSubmit';
import { emailFault } from '@/core/text/formRules';
import { openFrom } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';
import { EmailField } from '@/shared/account/EmailField';

export function ForgotPassword({ route }: ScreenProps<'ForgotPassword'>) {
  const [email, setEmail] = useState('');
  const faults = useFaults({ email: emailFault(email) });
  const { busy, submit } = useSubmit();

  async function sendCode() {
    // With a fault in the address, no request is sent.
    if (faults.found()) return;
    const outcome = await submit({
      path: ApiList.FORGOT_PASSWORD,
      fields: { email },
      token: 'none',
      brings: 'temp_access_Token',
    });
    // Any other outcome leaves the person on this screen, with the address still in the field.
    if (outcome.kind !== 'done') return;
    showToast(outcome.reply.message);
    // Stored before the next screen opens, so that the token is already there when it first
    // renders.
    ManageData.TemporaryToken = String(outcome.reply.temp_access_Token);
    openFrom(route, 'VerifyEmail', { email });
  }

  return (
    <DarkPage
      heading={'Forgot\nPassword?'}
      text="Please enter your registered email address."
      centred
      busy={busy}
    >
      <EmailField
        {...faults.of('email')}
        value={email}
        onChangeText={setEmail}
        onSubmitEditing={sendCode}
      />
      <WhiteButton title="Send OTP" onPress={sendCode} />
    </DarkPage>
  );
}
