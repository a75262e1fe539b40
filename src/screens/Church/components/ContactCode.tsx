import type { FormFields } from '@/core/connection/request';
import type { SentRequest } from '@/core/records/requests';
import { SentCodePage } from '@/shared/codes/SentCodePage';

import { type Contact, proved, useHelpRequest } from '../useHelpRequest';

interface ContactCodeProps {
  heading: string;
  text: string;
  contact: Contact;
  /** The request fields that say where to send the code. */
  fields: FormFields;
  helpData: SentRequest;
}

/** Verifies a contact with a code, and then continues with the request for help. */
export function ContactCode({ contact, helpData, ...page }: ContactCodeProps) {
  const { busy, card, goOn } = useHelpRequest();
  const proceed = () => {
    proved.set(contact, helpData[contact]);
    void goOn(helpData);
  };
  return (
    <>
      <SentCodePage {...page} busy={busy} onProved={proceed} />
      {card}
    </>
  );
}
