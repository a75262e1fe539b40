import * as codes from '@/core/text/profileCodes';

// What can be chosen in a profile, worded as the member's own answer. For `ChoiceChips`.

export const { genders } = codes;
export const relationships = { ...codes.relationships, 2: 'In Relationship' };
export const interests = { ...codes.interests, 3: 'A Relationship' };
