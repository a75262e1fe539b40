import { useEffect, useRef } from 'react';

interface WebPageProps {
  address: string;
  title: string;
  onFailure: () => void;
}

export function WebPage({ address, title, onFailure }: WebPageProps) {
  const latest = useRef(onFailure);
  useEffect(() => {
    latest.current = onFailure;
  });
  // A frame doesn't tell whether its page came; a request that may not read the answer does.
  useEffect(() => {
    const question = new AbortController();
    fetch(address, { mode: 'no-cors', signal: question.signal }).catch(
      () => question.signal.aborted || latest.current(),
    );
    return () => question.abort();
  }, [address]);
  return <iframe src={address} title={title} style={{ flex: 1, width: '100%', border: 0 }} />;
}
