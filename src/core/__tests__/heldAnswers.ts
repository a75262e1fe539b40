import { type Answer, ask, type Question } from '../connection/request';

/** The kind of an answer, and the fields of its reply beside `data`. */
interface More {
  kind?: Answer['kind'];
  [field: string]: unknown;
}
type Give = (data?: unknown, more?: More) => Promise<void>;

/**
 * For tests that mock `ask`. Returns a function for each request from now on, in the order of the requests.
 * Calling such a function answers the request. In tests with hooks, pass `act` as `within`.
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
