import { type Field, written as text } from '@/shared/forms/fields';

/** A text field that begins with a capital letter, and can't be left empty. */
export const written = (name: string, label: string, missing: string, more?: Partial<Field>) =>
  text(name, label, missing, { typing: { autoCapitalize: 'sentences' }, ...more });

export const described = (missing: string) =>
  written('description', 'Description *', missing, { kind: 'lines', longest: 2000 });

/** The questions that both forms contain, the one for movies and the one for episodes. */
export const details = [
  written('creator', 'Creator *', 'Please Enter valid creator.', {
    typing: { autoCapitalize: 'words' },
  }),
  written('genre', 'Genre *', 'Please Enter valid genre.'),
  written('cast', 'Cast *', 'Please Enter valid cast.', { typing: { autoCapitalize: 'words' } }),
  written('content_advisory', 'Content Advisory *', 'Please Enter valid content_advisory.'),
];
