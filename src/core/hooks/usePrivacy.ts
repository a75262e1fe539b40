import { getPrivacyAloud } from '../data/privacy';
import { useStored } from './useStored';

/** The member's own privacy record, read anew each time the screen gains focus. For `Loaded`. */
export function usePrivacy() {
  const { value, ...reading } = useStored(getPrivacyAloud);
  return { privacy: value?.privacy, ...reading };
}
