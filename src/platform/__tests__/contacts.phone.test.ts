/*
 * Checks that readContacts keeps entries without numbers, such as Ben and Carl, and gives each
 * contact a firstName to show.
 */
import { readContacts } from '../system/contacts';

jest.mock('expo-contacts', () => jest.requireActual('./fakes/contacts'));

test('contacts have all of their numbers, even if an entry lacks a name or a number', async () => {
  const contacts = await readContacts();
  expect(
    contacts?.map(({ firstName, phoneNumbers }) => [
      firstName,
      ...phoneNumbers.map(({ number }) => number),
    ]),
  ).toEqual([['Anna', '030 123456'], ['Ben'], ['Carl'], ['The Bakery', '030 654321']]);
});
