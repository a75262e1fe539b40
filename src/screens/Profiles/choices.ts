import * as codes from '@/core/text/profileCodes';

/** The options of the forms. Some texts differ from those on profiles. */
export const relationships = { ...codes.relationships, 2: 'In Relationship' };
