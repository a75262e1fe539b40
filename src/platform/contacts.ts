/** Somebody in the phone's address book, in the form in which messages hold contacts. */
export interface DeviceContact {
  id: string;
  name: string;
  firstName: string;
  phoneNumbers: { number: string }[];
}

/** Reads names and numbers, and nothing else. Null where the address book can't or may not be read. */
export async function readContacts(): Promise<DeviceContact[] | null> {
  const { Contact, ContactField, ContactsSortOrder, requestPermissionsAsync } =
    await import('expo-contacts');
  if (!(await requestPermissionsAsync()).granted) return null;
  const fields = [ContactField.GIVEN_NAME, ContactField.FULL_NAME, ContactField.PHONES] as const;
  const people = await Contact.getAllDetails(fields, { sortOrder: ContactsSortOrder.UserDefault });
  return people.map(({ id, givenName, fullName, phones }) => ({
    id,
    name: fullName ?? '',
    // The message shows only this one.
    firstName: givenName || fullName || '',
    phoneNumbers: phones.map(({ number = '' }) => ({ number })),
  }));
}
