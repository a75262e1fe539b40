import { useRef, useState } from 'react';

import type { FormFields } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import { useSending } from '@/core/hooks/useSubmit';
import { type Id, isAmong } from '@/core/records/shape';

import { sendOnce } from '../forms/sendOnce';

/** Asks for the ids of what the member has uploaded, as far as it is like the form. Null if no answer came. */
type IdsLike = (form: FormFields) => Promise<Id[] | null>;

/**
 * Sends a form that publishes an upload. If an answer gets lost, a new id shows that the server has accepted the
 * form, which is then not sent again.
 */
export function useAddOnce(idsLike: IdsLike, changedText: string) {
  const { busy, send } = useSending();
  const [unanswered, keep] = useState<FormFields>();
  /** The ids before the last try. */
  const before = useRef<Id[]>([]);

  /** The form is sent after the ids have come. Otherwise both answers could be lost with the connection. */
  const prepare = async (form: FormFields) => {
    const ids = await idsLike(form);
    if (ids) before.current = ids;
    return ids !== null;
  };
  const isThere = async (form: FormFields) =>
    (await idsLike(form))?.some((id) => !isAmong(before.current, id));

  const submit = async (path: string, fields: FormFields) => {
    const answer = await send((onProgress, isWanted) =>
      sendOnce(
        { path, fields, onProgress, isWanted, quiet: true },
        { lost: [unanswered, keep], prepare, isThere, changedText },
      ),
    );
    if (answer?.kind === 'done') keep(undefined);
    if (answer?.kind === 'refused') showToast(answer.reply.message);
    if (answer?.kind === 'noAnswer') showToast('Something went wrong please try again.');
    return answer;
  };
  return { busy, submit };
}
