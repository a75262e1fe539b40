import { getPrivacyAloud } from '../data/privacy';
import { useStored } from './useStored';

/** The member's privacy settings for a screen. They load again each time the screen is shown. */
export function usePrivacy() {
  const { value, ...reading } = useStored(getPrivacyAloud);
  return { privacy: value?.privacy, ...reading };
}
