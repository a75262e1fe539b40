/*
 * Saves a new email address and phone number after the address has been verified. SentCodePage
 * handles the code and calls onProved, which starts save. A 'done' answer sets saved, and that
 * puts the popup over the page. Dismissing the popup opens PersonalInfo.
 */
import { useState } from 'react';

import { SuccessPopup } from '@/components/overlay/SuccessPopup';
import { ApiList } from '@/core/connection/ApiList';
import { saveOwnProfile } from '@/core/data/ownProfile';
import { useTask } from '@/core/hooks/useTask';
import { open } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';
import { SentCodePage } from '@/shared/codes/SentCodePage';

/** Saves new contact details, once a code has proved that the email address is the member's own. */
export function VerifyEmailAddressToUpdate({ route }: ScreenProps<'VerifyEmailAddressToUpdate'>) {
  // The new details travel in the route and are sent to the server by save, so they must both be
  // there when this screen is opened.
  const { email, phone } = route.params.updateData;
  const { busy, run } = useTask();
  const [saved, setSaved] = useState(false);

  async function save() {
    const answer = await run(() =>
      saveOwnProfile({ path: ApiList.PROFILE_UPDATE_EMAIL_PHONE, fields: { email, phone } }),
    );
    // The answer may be missing, hence the optional chain. A missing answer or one of another kind
    // leaves saved false, and the popup stays away.
    setSaved(answer?.kind === 'done');
  }

  return (
    <>
      <SentCodePage
        heading="Verify It's you"
        text="Enter 6 digit code sent your mail address."
        fields={{ email, type: 2, verifyEmailFor: 2 }}
        onProved={() => void save()}
        busy={busy}
      />
      {saved && (
        <SuccessPopup
          showButton
          description="Contact information updated successfully."
          buttonText="Dismiss"
          onPress={() => open('PersonalInfo')}
        />
      )}
    </>
  );
}
