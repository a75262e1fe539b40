import { useRoute } from '@react-navigation/native';

import { ApiList } from '@/core/connection/ApiList';
import type { SentRequest } from '@/core/records/requests';
import { openFrom } from '@/navigation/open';

import { useRequest } from './useRequest';

/** The contacts in a request for help, with the screen that verifies each of them. */
const contacts = { email: 'VerifyEmailAddress', phone: 'VerifyPhoneNumber' } as const;
export type Contact = keyof typeof contacts;

/** The contacts that have been verified since the form was opened. */
export const proved = new Map<Contact, string | undefined>();

/** Opens the screen that verifies the next contact. Once all are verified, the request is sent. */
export function useHelpRequest() {
  const screen = useRoute();
  const { send, ...sending } = useRequest(
    ApiList.HELP_REQUEST,
    'Help request submitted successfully.',
  );

  async function goOn(helpData: SentRequest) {
    const missing = (Object.keys(contacts) as Contact[]).find(
      (contact) => proved.get(contact) !== helpData[contact],
    );
    if (!missing) return send(helpData);
    openFrom(screen, contacts[missing], { helpData });
  }

  return { ...sending, goOn };
}
