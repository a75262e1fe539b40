import { useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';

import { ApiList } from '@/core/ApiList';
import { passwordPairFault } from '@/core/formRules';
import { useSubmit } from '@/core/hooks/useSubmit';
import { showToast } from '@/core/toast';
import { resetTo } from '@/navigation/open';

import { PasswordField } from './components/PasswordField';
import { SignInPage } from './components/SignInPage';
import { WhiteButton } from './components/WhiteButton';

export function ResetPassword() {
  const [password, setPassword] = useState('');
  const [repeated, setRepeated] = useState('');
  const [changed, setChanged] = useState(false);
  const second = useRef<TextInputInstance>(null);
  const { busy, submit } = useSubmit();

  async function changePassword() {
    const fault = passwordPairFault(password, repeated);
    if (fault) return showToast(fault);
    const outcome = await submit({
      path: ApiList.CHANGE_PASSWORD,
      fields: { new_password: password, confirm_password: repeated },
      token: 'temporary',
    });
    if (outcome.kind !== 'done') return;
    showToast(outcome.reply.message);
    setChanged(true);
    resetTo('Login');
  }

  if (changed) return <SignInPage heading={'Password Changed\nSuccessfully'} centred />;
  return (
    <SignInPage
      heading={'Reset\nPassword'}
      text="Please enter your new password below."
      centred
      busy={busy}
    >
      <PasswordField
        value={password}
        onChangeText={setPassword}
        autoComplete="new-password"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => second.current?.focus()}
      />
      <PasswordField
        ref={second}
        placeholder="Confirm Password"
        value={repeated}
        onChangeText={setRepeated}
        autoComplete="new-password"
        returnKeyType="next"
        submitBehavior="submit"
      />
      <WhiteButton title="Submit" onPress={changePassword} />
    </SignInPage>
  );
}
