import { useCallback, useRef } from 'react';

import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import { useSending } from '@/core/hooks/useSubmit';

import { OWN_NGOS } from './data';
import type { registrationForm } from './registration';

async function isRegistered(name: string) {
  const answer = await ask(OWN_NGOS);
  return answer.kind === 'done' && answer.data.some((ngo) => ngo.name.trim() === name.trim());
}

/** Registers an NGO once, also where an answer gets lost. Says whether it is there. */
export function useRegister() {
  const { busy, send } = useSending();
  /** The server may have it, though it hasn't said so. */
  const isInDoubt = useRef(false);

  const register = useCallback(
    (fields: ReturnType<typeof registrationForm>) =>
      send(async (onProgress) => {
        if (isInDoubt.current && (await isRegistered(fields.name))) return true;
        const answer = await ask({ path: ApiList.ADDNGO, fields, onProgress, quiet: true });
        isInDoubt.current = answer.kind === 'noAnswer';
        if (answer.kind === 'refused') showToast(answer.reply.message);
        if (!isInDoubt.current) return answer.kind === 'done';
        if (await isRegistered(fields.name)) return true;
        showToast('Somthing went wrong please try again later.');
        return false;
      }),
    [send],
  );
  return { busy, register };
}
