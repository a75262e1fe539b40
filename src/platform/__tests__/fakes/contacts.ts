import { Platform } from 'react-native';

/** What `expo-contacts` gives for a text that a contact doesn't have. */
const none = Platform.OS === 'android' ? null : '';

const phone = (id: string, number: string | null) => ({ id, label: 'mobile', number });

/** `expo-contacts` with a small address book, in which some entries lack a name or a number. */
export const Contact = {
  getAllDetails: async () => [
    { id: '1', givenName: 'Anna', fullName: 'Anna Berg', phones: [phone('1', '030 123456')] },
    { id: '2', givenName: 'Ben', fullName: 'Ben Adler', phones: [phone('2', none)] },
    { id: '3', givenName: 'Carl', fullName: 'Carl Ott', phones: [] },
    {
      id: '4',
      givenName: none,
      fullName: 'The Bakery',
      phones: [phone('3', none), phone('4', '030 654321')],
    },
  ],
};
export const requestPermissionsAsync = async () => ({ granted: true });
export const ContactField = {};
export const ContactsSortOrder = {};
