import { type Answer, ask, type FormFields, type Question } from '@/core/connection/request';
import { endToast, showToast } from '@/core/device/toast';

interface Form extends Question {
  fields: FormFields;
}

interface OnceOptions {
  /** The form of an earlier try that got no answer, and the function that keeps it. */
  lost: [form: FormFields | undefined, keep: (form: FormFields | undefined) => void];
  /** Called before the form is sent. Resolves to false if it can't be sent now. */
  prepare?: (form: FormFields) => Promise<boolean>;
  /** Asks whether the server has accepted a form. Resolves with undefined if it doesn't say. */
  isThere: (form: FormFields) => Promise<boolean | undefined>;
  /** Said if the server has accepted the form of the earlier try, but this one differs from it. */
  changedText: string;
}

type OnceAnswer = Answer & {
  /** The server has accepted an earlier version of the form. The member has been told so. */
  isEarlier?: boolean;
};

const ACCEPTED: OnceAnswer = { kind: 'done', data: undefined, reply: { status: 200 } };

/** The same text for forms with the same content. Their files may have new names. */
const printOf = (form: FormFields) =>
  JSON.stringify(form, (_name, value: { uri?: string } | null) => value?.uri ?? value);

/**
 * Sends a form that the server must accept only once. If no answer comes, the server may have accepted it all
 * the same. So the app asks for it, and does so again before the next try.
 */
export async function sendOnce(
  form: Form,
  { lost, prepare, isThere, changedText }: OnceOptions,
): Promise<OnceAnswer> {
  const [before, keep] = lost;
  if (before) {
    const isKnown = await isThere(before);
    if (isKnown === undefined) return { kind: 'noAnswer' };
    if (isKnown) {
      const isEarlier = printOf(before) !== printOf(form.fields);
      if (isEarlier) showToast(changedText);
      return { ...ACCEPTED, isEarlier };
    }
  }

  if (prepare && !(await prepare(form.fields))) return { kind: 'noAnswer' };
  // Kept from the beginning, since the page may be closed and opened again before the answer comes.
  keep(form.fields);
  const answer = await ask(form);
  if (answer.kind === 'refused') keep(undefined);
  if (answer.kind !== 'noAnswer' || !(await isThere(form.fields))) return answer;
  // The toast that no answer came is no longer true.
  endToast();
  return ACCEPTED;
}
