import { useEffect, useState } from 'react';

import { getPushToken } from '@/platform/push';

/** Where the server can send push messages to; "" where there is no such address. */
export function usePushToken(): string {
  const [token, setToken] = useState('');
  useEffect(() => {
    getPushToken().then(setToken, () => undefined);
  }, []);
  return token;
}
