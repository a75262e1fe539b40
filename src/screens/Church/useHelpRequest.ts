import { ApiList } from '@/core/connection/ApiList';
import type { SentRequest } from '@/core/records/requests';
import { open } from '@/navigation/open';

import { useRequest } from './useRequest';

/** How a person can be reached, and the screen that finds out by a code whether it's true. */
const contacts = { email: 'VerifyEmailAddress', phone: 'VerifyPhoneNumber' } as const;
export type Contact = keyof typeof contacts;

/** What was found to be true since the form was opened. */
export const proved = new Map<Contact, string | undefined>();

/** Takes a request for help on: to the code that is still missing, or else to the server. */
export function useHelpRequest() {
  const { send, ...sending } = useRequest(
    ApiList.HELP_REQUEST,
    'Help request submitted successfully.',
  );

  async function goOn(helpData: SentRequest) {
    const missing = (Object.keys(contacts) as Contact[]).find(
      (contact) => proved.get(contact) !== helpData[contact],
    );
    if (!missing) return send(helpData);
    open(contacts[missing], { helpData });
  }

  return { ...sending, goOn };
}
