import { CodeStep } from '@/components/form/CodeStep';
import { DarkPage } from '@/components/page/DarkPage';
import { ArrowLink } from '@/components/press/ArrowLink';
import { WhiteButton } from '@/components/press/WhiteButton';
import type { FormFields } from '@/core/connection/request';
import type { Busy } from '@/core/hooks/useSubmit';
import { goBack } from '@/navigation/open';

import { useSentCode } from './useSentCode';

interface SentCodePageProps {
  heading: string;
  text: string;
  /** The request fields that say where to send the code. */
  fields: FormFields;
  /** Called once the code is accepted. */
  onProved: () => void;
  /** True while `onProved` is running. */
  busy?: Busy;
}

/** Asks for the code that verifies an email address or a phone number. */
export function SentCodePage({ heading, text, fields, onProved, busy = false }: SentCodePageProps) {
  const { busy: checking, prove, step } = useSentCode(fields);
  const verify = async () => {
    if (await prove()) onProved();
  };
  return (
    <DarkPage heading={heading} text={text} busy={checking || busy}>
      <CodeStep {...step} onSubmit={() => void verify()}>
        <WhiteButton title="Verify" onPress={() => void verify()} />
      </CodeStep>
      <ArrowLink title="Back" onPress={goBack} />
    </DarkPage>
  );
}
