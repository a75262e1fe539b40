/*
 * Keeps the texts and possible answers of the privacy questions in one table. The list of
 * questions and the page for a single question both read it, so they can't drift apart. answerTo
 * turns a stored code into the words for a row.
 */
import { GetVisibiltyStatus } from '@/core/text/AppUtils';
import { audiences } from '@/core/text/profileCodes';
import type { ParamsOf } from '@/navigation/routes';

/**
 * Derived from the route's parameter, so a question added there fails the type check until the
 * table has an entry for it.
 */
export type AudienceQuestion = ParamsOf<'PostProfileDetail'>['question'];

/** The privacy questions, each with the heading of its own page and the answers. */
export const audienceQuestions: Record<
  AudienceQuestion,
  { title: string; heading: string; choices: Record<string, string> }
> = {
  my_posts: {
    title: 'Who can see your posts?',
    heading: 'Set who can see your posts.',
    choices: audiences,
  },
  profile: {
    title: 'Who can see your profile?',
    heading: 'Set who can see your profile.',
    choices: audiences,
  },
  friend_list: {
    title: 'Who can see your friend list?',
    heading: 'Set who can see your friend list.',
    choices: audiences,
  },
  friend_request: {
    title: 'Who can send you friend request?',
    heading: 'Set who can send you friend request.',
    // "Only me" would make no sense here.
    choices: { 1: audiences[1], 3: audiences[3], 4: 'None' },
  },
};

/**
 * The question's own choices come first, since 4 is "None" for friend_request. A code that isn't
 * among them, such as 2 for that question, falls back to GetVisibiltyStatus.
 */
export const answerTo = (question: AudienceQuestion, code: number) =>
  audienceQuestions[question].choices[code] ?? GetVisibiltyStatus(code);
