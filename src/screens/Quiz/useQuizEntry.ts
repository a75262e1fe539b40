import { useNavigation } from '@react-navigation/native';

import { ApiList } from '@/core/connection/ApiList';
import { unsentAnswers } from '@/core/data/quizAnswers';
import { showToast } from '@/core/device/toast';
import { useTask } from '@/core/hooks/useTask';
import type { QuizRecord } from '@/core/records/quiz';
import { isSame } from '@/core/records/shape';
import { current } from '@/core/store/Store';
import { open } from '@/navigation/open';

import { askQuiz, getQuizListing, startQuiz } from './data';
import { findAttempt } from './unfinishedQuiz';

/** Joins a quiz, and starts it. */
export function useQuizEntry() {
  const screen = useNavigation();
  const { busy, run } = useTask();

  const join = ({ id }: QuizRecord) =>
    run(async () => {
      const fields = { quiz_id: id };
      const question = { path: ApiList.QUIZ_ENROLL, fields, urlencoded: true };
      const answer = await askQuiz(question);
      if (answer.kind !== 'done') return;
      showToast(answer.reply.message);
      await getQuizListing();
    });

  async function start(quiz: QuizRecord) {
    const isAnswered = unsentAnswers
      .among(current('OUTBOX_STATE_CHANGE'))
      .some(({ state, content }) => state !== 'refused' && isSame(content.quiz_id, quiz.id));
    if (isAnswered) return showToast('Your answers are waiting to be sent.');
    const begun = await run(async () => {
      // Read only now, because another browser tab may have continued the attempt.
      const saved = await findAttempt(getQuizListing.known());
      if (saved && !isSame(saved.id, quiz.id)) {
        const { name } = saved;
        return showToast(`You have an ongoing quiz - ${name}, please complete it first.`);
      }
      if (await startQuiz(quiz.id)) return { data: quiz, inBetweenQuiz: saved ?? undefined };
      // The list may be out of date: perhaps the quiz is over, or its answers were submitted already.
      void getQuizListing();
    });
    // If the member has left the screen, the questions don't open, because the time would start.
    if (begun && screen.isFocused()) open('QuizQuestion', begun);
  }

  return { busy, join, start };
}
