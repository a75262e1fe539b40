import { CodeStep } from '@/components/form/CodeStep';
import { useCode } from '@/components/form/useCode';
import { DarkPage } from '@/components/page/DarkPage';
import { WhiteButton } from '@/components/press/WhiteButton';
import type { Question } from '@/core/connection/request';
import { useSubmit } from '@/core/hooks/useSubmit';

interface CodePageProps {
  text: string;
  buttonText: string;
  /** Checks the code. It is called with the temporary token. */
  path: string;
  /** Requests another code. */
  another: Question;
  onDone: () => void;
}

/** Asks for the code that proves that an email address is the person's own. */
export function CodePage({ text, buttonText, path, another, onDone }: CodePageProps) {
  const { busy, submit } = useSubmit();
  const { code, isIncomplete, resend, step } = useCode(submit);

  async function verify() {
    if (isIncomplete()) return;
    const answer = await submit({ path, fields: { otp: code }, token: 'temporary' });
    if (answer.kind === 'done') onDone();
  }

  return (
    <DarkPage heading="Verify Email" text={text} busy={busy}>
      <CodeStep {...step} onResend={() => void resend(another)} onSubmit={verify}>
        <WhiteButton title={buttonText} onPress={verify} />
      </CodeStep>
    </DarkPage>
  );
}
