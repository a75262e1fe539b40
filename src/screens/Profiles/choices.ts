/** What can be chosen in a profile, by the codes that the server knows it by. For `ChoiceChips`. */

export const genders = { 1: 'Male', 2: 'Female', 3: 'Other' };

export const relationships = {
  1: 'Single',
  2: 'In Relationship',
  3: 'Married',
  4: 'Separated',
  5: 'Divorced',
  6: 'Widowed',
  7: 'Engaged',
};

export const interests = {
  1: 'Friends',
  2: 'Love',
  3: 'A Relationship',
  4: 'Dating',
  5: 'Networking',
  6: 'Groom',
  7: 'Bride',
};
