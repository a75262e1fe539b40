import { type Answer, ask, type Question } from '../connection/request';

/** What an answer is, and what its reply says beside the data. */
interface More {
  kind?: Answer['kind'];
  [field: string]: unknown;
}
type Give = (data?: unknown, more?: More) => Promise<void>;

/**
 * For tests that mock `ask`: holds the answers to what is asked from now on, in the order of the questions,
 * until the test gives them. Where hooks hear of them, that happens `within` an `act`.
 */
export function holdAnswers(
  within: (work: () => Promise<void>) => Promise<void> = (work) => work(),
): Give[] {
  const answers: Give[] = [];
  const hold = ({ reads, whole }: Question<unknown>) =>
    new Promise<Answer<never>>((resolve) => {
      answers.push((given, { kind = 'done', ...more } = {}) =>
        within(async () => {
          const reply = { status: 200, data: given, ...more };
          const data = reads ? (reads.read(whole ? reply : given) ?? reads.empty) : given;
          resolve({ kind, data, reply } as Answer<never>);
          await new Promise((taken) => setTimeout(taken));
        }),
      );
    });
  jest.mocked(ask).mockImplementation(hold);
  return answers;
}
