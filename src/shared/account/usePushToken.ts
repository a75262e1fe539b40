import { useEffect, useState } from 'react';

import { getPushToken } from '@/platform/system/push';

/** The address for push messages to this device, or "" if it has none. */
export function usePushToken(): string {
  const [token, setToken] = useState('');
  useEffect(() => {
    getPushToken().then(setToken, () => undefined);
  }, []);
  return token;
}
