/*
 * Drives sign-in as a small state machine around the way that the server names for an email
 * address. While the way is null, sending submits the address. After that, the same send function
 * submits the password or the code. A password leads to a full member session, while a code leads
 * to a guest token and the guest event screen. Each time the screen gains focus, the address and
 * the way are reset, so the steps begin again.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { useCode } from '@/components/form/useCode';
import { useFaults } from '@/components/form/useFaults';
import { ApiList } from '@/core/connection/ApiList';
import { saveGuestUser } from '@/core/connection/GuestLoginActions';
import { showToast } from '@/core/device/toast';
import { useSubmit } from '@/core/hooks/useSubmit';
import { ConstantData } from '@/core/text/ConstantData';
import { codeFault, emailFault } from '@/core/text/formRules';
import { open } from '@/navigation/open';
import { deviceName, platformName } from '@/platform/system/device';
import { usePushToken } from '@/shared/account/usePushToken';

import { SetDataLogin } from './signIn';

/** How an address signs in; null until the server has answered. */
type Way = 'password' | 'otp' | null;

/** The sign-in form: first the email address, then a password or a code, as the server decides. */
export function useSignIn() {
  const { busy, submit } = useSubmit();
  const [entering, setEntering] = useState(false);
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [way, setWay] = useState<Way>(null);
  const [inactive, setInactive] = useState(false);
  const code = useCode(submit);
  // The faults follow the current step: while way is null, only the email can be at fault, because
  // the password and code fields aren't asked for yet.
  const faults = useFaults({
    email: emailFault(email),
    password:
      way !== 'password' || password ? undefined : ConstantData.MESSAGE_ERROR_PLEASE_ENTER_PASSWORD,
    code: way === 'otp' ? codeFault(code.code) : undefined,
  });
  // Both sign-in requests use this name as a field name through the shorthand, so renaming it
  // would change what is sent.
  const device_token = usePushToken();
  const { restart } = code;

  // When the member returns from another screen, the form is empty again.
  const startAnew = useCallback(() => {
    setEmail('');
    setWay(null);
    restart(0);
  }, [restart]);
  // The effect runs again whenever startAnew changes, so restart must keep its identity between
  // renders. Otherwise the form would be emptied while the member is typing.
  useFocusEffect(startAnew);

  /** Sends the email address, or then the password or the code. */
  async function send() {
    if (faults.found()) return;
    if (way === 'password') await signInByPassword();
    else if (way === 'otp') await signInByCode();
    else await askForWay();
  }

  async function askForWay() {
    const outcome = await submit({
      path: ApiList.USER_LOGIN_TYPE,
      fields: { email },
      token: 'none',
      brings: 'verify_type',
    });
    if (outcome.kind !== 'done') return;
    const { verify_type } = outcome.reply;
    if (verify_type === 'otp') restart();
    // Any other answer leaves way at null, so the form stays at the email step.
    setWay(verify_type === 'otp' || verify_type === 'password' ? verify_type : null);
  }

  async function signInByPassword() {
    const outcome = await submit({
      path: ApiList.LOGIN,
      fields: {
        email,
        password,
        device_type: platformName,
        device_token,
        device_name: deviceName(),
      },
      token: 'none',
      quiet: 'refusals',
      brings: 'access_token',
    });
    if (outcome.kind === 'done') {
      // Keeps the form busy after the request has ended, while SetDataLogin begins the session and
      // opens the tabs.
      setEntering(true);
      await SetDataLogin(String(outcome.reply.access_token));
    } else if (outcome.kind === 'refused') {
      const { status, data, message } = outcome.reply;
      // The status is converted, but data is compared strictly. Status "400" with data "0"
      // therefore offers activation, while status 400 with data 1 only shows the message.
      const isInactive = Number(status) === 400 && (data === 0 || data === '0' || data === '');
      if (isInactive) setInactive(true);
      else showToast(message);
    }
  }

  async function activate() {
    const outcome = await submit({
      path: ApiList.ACTIVATE_ACCOUNT,
      fields: { status: 1, email },
      token: 'none',
    });
    if (outcome.kind !== 'done') return;
    showToast(outcome.reply.message);
    setInactive(false);
    // Signs in with the email and password that are still in the form, so the member needn't type
    // them again.
    await signInByPassword();
  }

  async function signInByCode() {
    const outcome = await submit({
      path: ApiList.GUEST_LOGIN_OTP_VERIFY,
      fields: { email, device_type: platformName, device_token, otp: code.code },
      token: 'none',
      brings: 'guest_access_token',
    });
    // Only a refusal empties the code. After another kind of failure it stays, and the member can
    // send it again.
    if (outcome.kind === 'refused') code.setCode('');
    if (outcome.kind !== 'done') return;
    saveGuestUser(String(outcome.reply.guest_access_token));
    open('EventMainBeforeLogin');
  }

  const resendCode = () => code.resend({ path: ApiList.GUEST_LOGIN_RESEND_OTP, fields: { email } });

  return {
    busy: busy || entering,
    faults,
    email,
    setEmail,
    password,
    setPassword,
    way,
    code,
    inactive,
    stayInactive: () => setInactive(false),
    send,
    resendCode,
    activate,
  };
}
