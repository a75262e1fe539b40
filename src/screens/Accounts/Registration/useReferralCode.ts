import { useCallback, useEffect, useState } from 'react';

import { ApiList } from '@/core/connection/ApiList';
import { showToast } from '@/core/device/toast';
import { useSubmit } from '@/core/hooks/useSubmit';
import { record, text } from '@/core/records/shape';

const referrer = record({ refered_by: text });

/** The server's answer about a code. */
interface Checked {
  code: string;
  /** The name of the member with this code, or null if the code is wrong. */
  referrer: string | null;
}

/** A referral code and its owner. A code that came with a link is checked at once. */
export function useReferralCode(fromLink = '') {
  const [code, setCode] = useState(fromLink);
  const [checked, setChecked] = useState<Checked | null>(null);
  const { busy, submit } = useSubmit();

  const check = useCallback(
    async (asked: string) => {
      if (asked === '') return showToast('Enter a valid referral code!');
      const answer = await submit({
        path: ApiList.CHECK_REFERRAL_CODE,
        fields: { referral_code: asked },
        token: 'none',
        quiet: 'refusals',
        reads: referrer,
      });
      if (answer.kind !== 'done' && answer.kind !== 'refused') return;
      showToast(answer.reply.message);
      if (answer.kind === 'done') {
        setChecked({ code: asked, referrer: answer.data.refered_by });
      } else if (Number(answer.reply.status) === 400) {
        setChecked({ code: asked, referrer: null });
      }
    },
    [submit],
  );

  useEffect(() => {
    if (fromLink === '') return;
    setCode(fromLink);
    void check(fromLink);
  }, [check, fromLink]);

  const change = (typed: string) => {
    setCode(typed);
    setChecked(null);
  };

  return {
    busy,
    code,
    change,
    /** null until the code in the field has been checked. */
    checked: checked?.code === code ? checked : null,
    apply: () => check(code),
    remove: () => change(''),
  };
}
