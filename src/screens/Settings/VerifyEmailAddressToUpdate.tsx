import { useEffect, useState } from 'react';

import { BackLink } from '@/components/BackLink';
import { CodeStep } from '@/components/CodeStep';
import { DarkPage } from '@/components/DarkPage';
import { SuccessPopup } from '@/components/SuccessPopup';
import { WhiteButton } from '@/components/WhiteButton';
import { ApiList } from '@/core/ApiList';
import { saveOwnProfile } from '@/core/data/people';
import { useTask } from '@/core/hooks/useTask';
import { goBack, open } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';
import { onBack } from '@/platform/back';
import { useSentCode } from '@/shared/codes/useSentCode';

/** Saves how the member can be reached, once a code has shown that the new address is theirs. */
export function VerifyEmailAddressToUpdate({ route }: ScreenProps<'VerifyEmailAddressToUpdate'>) {
  const { email, phone } = route.params.updateData;
  const { busy, prove, step } = useSentCode({ email, type: 2, verifyEmailFor: 2 });
  const saving = useTask();
  const [saved, setSaved] = useState(false);

  async function verify() {
    if (!(await prove())) return;
    const answer = await saving.run(() =>
      saveOwnProfile({ path: ApiList.PROFILE_UPDATE_EMAIL_PHONE, fields: { email, phone } }),
    );
    setSaved(answer?.kind === 'done');
  }

  // The form below, filled in as it was, would look as if nothing had been saved.
  useEffect(() => (saved ? onBack(leave) : undefined), [saved]);

  return (
    <>
      <DarkPage
        heading="Verify It's you"
        text="Enter 6 digit code sent your mail address."
        busy={busy || saving.busy}
      >
        {!saved && (
          <>
            <CodeStep {...step} onSubmit={verify}>
              <WhiteButton title="Verify" onPress={verify} />
            </CodeStep>
            <BackLink onPress={goBack} />
          </>
        )}
      </DarkPage>
      {saved && (
        <SuccessPopup
          showButton
          description="Contact information updated successfully."
          buttonText="Dismiss"
          onPress={leave}
        />
      )}
    </>
  );
}

function leave() {
  open('PersonalInfo');
  return true;
}
