import { useEffect, useEffectEvent } from 'react';

import type { WebPageProps } from './WebPage';

export function WebPage({ address, title, onFailure }: WebPageProps) {
  const fail = useEffectEvent(onFailure);
  // A frame doesn't tell whether its page has loaded, so the same address is requested beside it.
  useEffect(() => {
    const request = new AbortController();
    fetch(address, { mode: 'no-cors', signal: request.signal }).catch(() => {
      if (!request.signal.aborted) fail();
    });
    return () => request.abort();
  }, [address]);
  return <iframe src={address} title={title} style={{ flex: 1, width: '100%', border: 0 }} />;
}
