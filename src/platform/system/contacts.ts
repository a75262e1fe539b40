/** A contact from the phone's address book, in the format of chat messages. */
export interface DeviceContact {
  id: string;
  name: string;
  firstName: string;
  phoneNumbers: { number: string }[];
}

/**
 * Reads the names and phone numbers. Returns null if the address book can't be read, or if that isn't
 * allowed.
 */
export async function readContacts(): Promise<DeviceContact[] | null> {
  const { Contact, ContactField, ContactsSortOrder, requestPermissionsAsync } =
    await import('expo-contacts');
  if (!(await requestPermissionsAsync()).granted) return null;
  const fields = [ContactField.GIVEN_NAME, ContactField.FULL_NAME, ContactField.PHONES] as const;
  // Android doesn't sort at all by the order that the person has set.
  const people = await Contact.getAllDetails(fields, { sortOrder: ContactsSortOrder.GivenName });
  return people.map(({ id, givenName, fullName, phones }) => ({
    id,
    name: fullName ?? '',
    // The message shows only this one.
    firstName: givenName || fullName || '',
    // Android gives null for an entry that has only a label.
    phoneNumbers: phones.flatMap(({ number }) => (number ? [{ number }] : [])),
  }));
}
