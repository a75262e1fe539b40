import { useEffect } from 'react';

import type { SentRequest } from '@/core/records/requests';

import { RequestPage } from './components/RequestPage';
import { proved, useHelpRequest } from './useHelpRequest';

/**
 * The form for a request for help. The email address and the phone number have to be verified. They stay
 * verified while the form is corrected.
 */
export function HelpRequest() {
  const { goOn, ...sending } = useHelpRequest();
  useEffect(() => proved.clear(), []);

  async function send(request: SentRequest) {
    const answer = await goOn(request);
    // The server may want the contacts to be verified once more.
    if (answer?.kind === 'refused') proved.clear();
  }

  return (
    <RequestPage
      hasContact
      title="Help Request"
      text="Please fill out this form."
      {...sending}
      onSend={(request) => void send(request)}
    />
  );
}
