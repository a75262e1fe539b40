import { ApiList } from '../connection/ApiList';
import { outboxOf } from '../connection/outbox';
import { type Answer, ask } from '../connection/request';
import { showToast } from '../device/toast';
import { quizAnswer, type QuizAnswerEntry, quizResult } from '../records/quiz';
import { id, list, type Of, record, text } from '../records/shape';

const submission = record({
  quiz_id: id,
  /** The name of the quiz. */
  name: text,
  answers: list<QuizAnswerEntry>(quizAnswer),
});
type Submission = Of<typeof submission>;

/** Submits the answers to a quiz, and returns the server's answer. */
export async function submitAnswers(
  { quiz_id, answers }: Submission,
  quiet = false,
): Promise<Answer> {
  const fields = { question_details: JSON.stringify(answers), quiz_id };
  const answer = await ask({ path: ApiList.SUBMIT_QUIZ_QUESTIONS, fields, retry: true, quiet });
  const isAnswered = answer.kind === 'done' || answer.kind === 'refused';
  if (!isAnswered || Number(answer.reply.status) === 200) return answer;
  // An earlier try may have arrived although its answer was lost. Then the server has a result by now.
  const result = await ask({
    path: ApiList.GET_QUIZ_RESULT,
    fields: { quiz_id },
    reads: quizResult,
    urlencoded: true,
    quiet: true,
  });
  return result.kind === 'refused' ? { kind: 'refused', reply: answer.reply } : result;
}

/** Finished quizzes that are sent as soon as there is a connection. */
export const unsentAnswers = outboxOf<Submission>('quiz answer', {
  reads: submission,
  async send({ number, content }) {
    const answer = await submitAnswers(content, true);
    if (answer.kind === 'refused') unsentAnswers.refused(number, answer.reply.message ?? '');
    if (answer.kind !== 'done') return;
    unsentAnswers.sent(number);
    showToast(`Your answers to "${content.name}" have been submitted.`);
  },
});
