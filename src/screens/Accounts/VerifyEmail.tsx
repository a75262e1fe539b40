import { CodeStep } from '@/components/CodeStep';
import { useCode } from '@/components/useCode';
import { useFaults } from '@/components/useFaults';
import { ApiList } from '@/core/ApiList';
import { codeFault } from '@/core/formRules';
import { useSubmit } from '@/core/hooks/useSubmit';
import { open } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { SignInPage } from './components/SignInPage';
import { WhiteButton } from './components/WhiteButton';

/** Takes the code that allows a new password. */
export function VerifyEmail({ route }: ScreenProps<'VerifyEmail'>) {
  const { email } = route.params;
  const { busy, submit } = useSubmit();
  const { code, setCode, countdown, resend } = useCode(submit);
  const faults = useFaults({ code: codeFault(code) });

  async function verify() {
    if (faults.found()) return;
    const outcome = await submit({
      path: ApiList.EMAIL_VERIFY,
      fields: { otp: code },
      token: 'temporary',
    });
    if (outcome.kind === 'done') open('ResetPassword');
  }

  return (
    <SignInPage
      heading="Verify Email"
      text="Enter 6 digit code sent your registered mail."
      busy={busy}
    >
      <CodeStep
        autoFocus
        {...faults.of('code')}
        code={code}
        onChangeCode={setCode}
        countdown={countdown}
        onResend={() => resend({ path: ApiList.RESEND_VERIFY, fields: { email, type: '2' } })}
        onSubmit={verify}
      >
        <WhiteButton title="Verify" onPress={verify} />
      </CodeStep>
    </SignInPage>
  );
}
