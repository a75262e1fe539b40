import { ApiList } from '@/core/ApiList';
import { useTask } from '@/core/hooks/useTask';
import type { LocalQuizSave, QuizRecord } from '@/core/records/quiz';
import { isSame } from '@/core/records/shape';
import { showToast } from '@/core/toast';
import { open } from '@/navigation/open';

import { askQuiz, getQuizListing, startQuiz } from './data';

/** Joining a quiz and starting it, one at a time. */
export function useQuizEntry(unfinished: LocalQuizSave | null) {
  const { busy, run } = useTask();

  const join = ({ id }: QuizRecord) =>
    run(async () => {
      const fields = { quiz_id: id };
      const question = { path: ApiList.QUIZ_ENROLL, fields, plain: true, quiet: false };
      const answer = await askQuiz(question);
      if (answer.kind !== 'done') return;
      showToast(answer.reply.message);
      await getQuizListing();
    });

  async function start(quiz: QuizRecord) {
    if (unfinished && !isSame(unfinished.id, quiz.id)) {
      const { name } = unfinished;
      return showToast(`You have an ongoing quiz - ${name}, please complete it first.`);
    }
    const hasBegun = await run(() => startQuiz(quiz.id));
    if (hasBegun) open('QuizQuestion', { data: quiz, inBetweenQuiz: unfinished ?? undefined });
    // It may be over, or submitted by an attempt that never heard so.
    else if (hasBegun === null) void getQuizListing();
  }

  return { busy, join, start };
}
