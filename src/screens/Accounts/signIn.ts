import { beginLogin } from '@/core/connection/session';
import { resetTo } from '@/navigation/open';

/** Signs a member in with the access token that the server gave out, and opens the home tabs. */
export async function SetDataLogin(accessToken: string) {
  await beginLogin(accessToken);
  resetTo('BottomTabNavigation');
}
