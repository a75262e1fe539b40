import * as codes from '@/core/text/profileCodes';

/** The choices in a form, worded as the member's own answer. */
export const relationships = { ...codes.relationships, 2: 'In Relationship' };
