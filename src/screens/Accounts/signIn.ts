import { beginLogin } from '@/core/connection/session';
import { resetTo } from '@/navigation/open';

/** Signs the member in with an access token from the server, and opens the home tabs. */
export async function SetDataLogin(accessToken: string) {
  await beginLogin(accessToken);
  resetTo('BottomTabNavigation');
}
