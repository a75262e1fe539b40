/*
 * Asks for a new password twice, sends it and returns to the login. The two entries are compared
 * on every render, so changing the first one after repeating it brings the mistake back. The
 * request uses the temporary token, which has to be there before this screen is of use.
 */
import { useState } from 'react';

import { leadsTo } from '@/components/form/leadsTo';
import { PasswordField } from '@/components/form/PasswordField';
import { useFaults } from '@/components/form/useFaults';
import { DarkPage } from '@/components/page/DarkPage';
import { WhiteButton } from '@/components/press/WhiteButton';
import { ApiList } from '@/core/connection/ApiList';
import { showToast } from '@/core/device/toast';
import { useSubmit } from '@/core/hooks/useSubmit';
import { passwordFault, repeatedPasswordFault } from '@/core/text/formRules';
import { resetTo } from '@/navigation/open';

export function ResetPassword() {
  const [password, setPassword] = useState('');
  const [repeated, setRepeated] = useState('');
  // Once true, the form gives way to the success heading.
  const [changed, setChanged] = useState(false);
  const faults = useFaults({
    password: passwordFault(password),
    repeated: repeatedPasswordFault(repeated, password),
  });
  const { busy, submit } = useSubmit();

  async function changePassword() {
    // Nothing is sent while an entry is faulty.
    if (faults.found()) return;
    const outcome = await submit({
      path: ApiList.CHANGE_PASSWORD,
      fields: { new_password: password, confirm_password: repeated },
      token: 'temporary',
    });
    // On a failure the form stays with its entries, and the person can submit again.
    if (outcome.kind !== 'done') return;
    showToast(outcome.reply.message);
    // Set before leaving for the login, so the page shows the success heading and not the filled
    // form in the meantime.
    setChanged(true);
    resetTo('Login');
  }

  if (changed) return <DarkPage heading={'Password Changed\nSuccessfully'} centred />;
  return (
    <DarkPage
      heading={'Reset\nPassword'}
      text="Please enter your new password below."
      centred
      busy={busy}
    >
      <PasswordField
        {...faults.of('password')}
        value={password}
        onChangeText={setPassword}
        autoComplete="new-password"
        {...leadsTo(() => faults.goTo('repeated'))}
      />
      <PasswordField
        {...faults.of('repeated')}
        placeholder="Confirm Password"
        value={repeated}
        onChangeText={setRepeated}
        autoComplete="new-password"
        returnKeyType="next"
        submitBehavior="submit"
      />
      <WhiteButton title="Submit" onPress={changePassword} />
    </DarkPage>
  );
}
