import { useState } from 'react';

import { DarkPage } from '@/components/DarkPage';
import { useFaults } from '@/components/useFaults';
import { WhiteButton } from '@/components/WhiteButton';
import { ApiList } from '@/core/ApiList';
import { emailFault } from '@/core/formRules';
import { useSubmit } from '@/core/hooks/useSubmit';
import { ManageData } from '@/core/ManageData';
import { showToast } from '@/core/toast';
import { open } from '@/navigation/open';
import { EmailField } from '@/shared/account/EmailField';

export function ForgotPassword() {
  const [email, setEmail] = useState('');
  const faults = useFaults({ email: emailFault(email) });
  const { busy, submit } = useSubmit();

  async function sendCode() {
    if (faults.found()) return;
    const outcome = await submit({
      path: ApiList.FORGOT_PASSWORD,
      fields: { email },
      token: 'none',
      brings: 'temp_access_Token',
    });
    if (outcome.kind !== 'done') return;
    showToast(outcome.reply.message);
    ManageData.TemporaryToken = String(outcome.reply.temp_access_Token);
    open('VerifyEmail', { email });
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
