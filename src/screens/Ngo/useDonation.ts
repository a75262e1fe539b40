/*
 * Sends a donation with the temporary token and turns the answer into a short message that clears
 * itself. If no answer came, it leads to the member's donations instead, because a second try
 * could pay twice.
 */
import { useEffect, useState } from 'react';

import { ApiList } from '@/core/connection/ApiList';
import { tokenOf } from '@/core/connection/tokens';
import { showToast } from '@/core/device/toast';
import { useSubmit } from '@/core/hooks/useSubmit';
import type { Id } from '@/core/records/shape';
import { replaceScreen } from '@/navigation/open';

const SHOWN_FOR = 2000;

interface News {
  alertType: 'info' | 'success';
  alertMsg: string;
}

/** Sends donations from a coin wallet, one at a time, and shows the result for a moment. */
export function useDonation(ngo_id: Id, route: { key: string }) {
  const { busy, submit } = useSubmit();
  // A new object is set for every message, so even a repeated text starts the timer again.
  const [news, tell] = useState<News>();
  useEffect(() => {
    // The cleanup stops the timer of the message before. If a second message came after 1500 ms,
    // the old timer would otherwise hide it after only 500 ms.
    const timer = news && setTimeout(() => tell(undefined), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [news]);

  async function donate(amount: string, wallet_address: string) {
    if (tokenOf('temporary') === '') {
      return tell({ alertType: 'info', alertMsg: 'Donations can’t be sent from this login yet.' });
    }
    const answer = await submit({
      path: ApiList.NGOPAYMENT,
      fields: { ngo_id, wallet_address, payment_type: '1', amount },
      token: 'temporary',
      quiet: true,
    });
    // The donation may have arrived. The member should check this before donating again.
    if (answer.kind === 'noAnswer') {
      // The page changes before the toast, because “here” in its text means the list of donations.
      replaceScreen(route, 'NgoMyDonations');
      showToast('No answer came. Look here whether your donation has arrived.');
    }
    if (answer.kind === 'done' || answer.kind === 'refused') {
      const alertType = answer.kind === 'done' ? 'success' : 'info';
      tell({ alertType, alertMsg: answer.reply.message ?? '' });
    }
  }

  return { busy, donate, news, dismiss: () => tell(undefined) };
}
