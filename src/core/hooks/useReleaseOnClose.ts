import { useCallback, useEffect, useRef } from 'react';

import { releaseFile } from '@/platform/files/files';

/**
 * Returns a function that takes the address of a picked or converted file. The file is released when the
 * screen closes, or at once if the screen has been closed while the file was made.
 */
export function useReleaseOnClose() {
  const files = useRef(new Set<string>());
  const isOpen = useRef(true);
  useEffect(() => {
    const own = files.current;
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      own.forEach(releaseFile);
    };
  }, []);
  return useCallback((uri: string) => {
    if (isOpen.current) files.current.add(uri);
    else releaseFile(uri);
  }, []);
}
