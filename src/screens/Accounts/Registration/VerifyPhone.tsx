import { CodeStep } from '@/components/CodeStep';
import { useCode } from '@/components/useCode';
import { useFaults } from '@/components/useFaults';
import { ApiList } from '@/core/ApiList';
import { codeFault } from '@/core/formRules';
import { useSubmit } from '@/core/hooks/useSubmit';
import { replace } from '@/navigation/open';

import { SignInPage } from '../components/SignInPage';
import { WhiteButton } from '../components/WhiteButton';

/** The fourth step: shows that the email address is the person's own. */
export function VerifyPhone() {
  const { busy, submit } = useSubmit();
  const { code, setCode, countdown, resend } = useCode(submit);
  const faults = useFaults({ code: codeFault(code) });

  async function verify() {
    if (faults.found()) return;
    const outcome = await submit({
      path: ApiList.PHONE_VERIFY,
      fields: { otp: code },
      token: 'temporary',
    });
    if (outcome.kind === 'done') replace('SetPrayerTime');
  }

  const askForAnother = () =>
    resend({
      path: ApiList.RESEND_VERIFY,
      fields: { type: '1' },
      token: 'temporary',
      outlivesLogin: false,
    });

  return (
    <SignInPage
      heading="Verify Email"
      text="6 digit Code has been sent to your email address."
      busy={busy}
    >
      <CodeStep
        autoFocus
        {...faults.of('code')}
        code={code}
        onChangeCode={setCode}
        countdown={countdown}
        onResend={askForAnother}
        onSubmit={verify}
      >
        <WhiteButton title="Verify and Create Account" onPress={verify} />
      </CodeStep>
    </SignInPage>
  );
}
