// The texts for the server's codes in a profile.

export const genders = { 1: 'Male', 2: 'Female', 3: 'Other' };

export const relationships = {
  1: 'Single',
  2: 'In a Relationship',
  3: 'Married',
  4: 'Separated',
  5: 'Divorced',
  6: 'Widowed',
  7: 'Engaged',
};

/** What a member is looking for in the app. */
export const interests = {
  1: 'Friends',
  2: 'Love',
  3: 'Relationship',
  4: 'Dating',
  5: 'Networking',
  6: 'Groom',
  7: 'Bride',
};

/** Who may see an entry of a member's profile. */
export const audiences = { 1: 'Friends of Friends', 2: 'Only Friends', 3: 'Public', 4: 'Only me' };
