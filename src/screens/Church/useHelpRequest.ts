import { ApiList } from '@/core/connection/ApiList';
import type { SentRequest } from '@/core/records/requests';
import { open } from '@/navigation/open';

import { useRequest } from './useRequest';

/** How a person can be reached, and the screen that verifies it. */
const contacts = { email: 'VerifyEmailAddress', phone: 'VerifyPhoneNumber' } as const;
export type Contact = keyof typeof contacts;

/** What has been verified since the form was opened. */
export const proved = new Map<Contact, string | undefined>();

/** Goes on with a request for help: to the next contact that has to be verified, or else to the server. */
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
