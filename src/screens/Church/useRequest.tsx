import { useState } from 'react';

import { SuccessPopup } from '@/components/overlay/SuccessPopup';
import type { FormFields } from '@/core/connection/request';
import { isSignedIn } from '@/core/connection/session';
import { feed, ownPosts } from '@/core/data/posts';
import { useSubmit } from '@/core/hooks/useSubmit';
import { open } from '@/navigation/open';

/** Sends a request to the community. Then a popup confirms this and leads to the home page. */
export function useRequest(path: string, sentText: string) {
  const { busy, submit } = useSubmit();
  const [isSent, setSent] = useState(false);

  async function send(fields: FormFields) {
    const token = isSignedIn() ? 'member' : 'none';
    const answer = await submit({ path, fields, token, retry: true });
    if (answer.kind !== 'done') return answer;
    if (token === 'member') {
      void feed.renew();
      void ownPosts.renew();
    }
    setSent(true);
    return answer;
  }

  return {
    busy,
    send,
    /** The popup. The screen has to draw it. */
    card: isSent && <SuccessPopup description={sentText} onPress={goHome} />,
  };
}

const goHome = () =>
  isSignedIn() ? open('Dashboard', { backToTop: 'yes' }) : open('HomeScreenNonChr');
