import { useEffect, useState } from 'react';

import { type DeviceContact, readContacts } from '@/platform/contacts';

/** A number with fewer digits is none that others could call. */
const SHORTEST = 7;

/** Those of the phone's contacts who can be called; nothing until they are read. */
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
