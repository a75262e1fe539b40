import { useEffect, useState } from 'react';

import { type DeviceContact, readContacts } from '@/platform/system/contacts';

/** Shorter numbers, such as that of the mailbox, can't be called by others. */
const SHORTEST = 7;

/** The phone's contacts with a number that others can call; undefined until they have been read. */
export function useContacts() {
  const [contacts, setContacts] = useState<DeviceContact[]>();
  useEffect(() => {
    readContacts()
      .catch(() => null)
      .then((all) =>
        setContacts(
          (all ?? []).filter(({ phoneNumbers: [first] }) => first?.number.length >= SHORTEST),
        ),
      );
  }, []);
  return contacts;
}
