import { getDashboardPostData } from '@/core/data/DashboardActions';
import { beginLogin } from '@/core/session';
import { Store } from '@/core/store/Store';
import { resetTo } from '@/navigation/open';

/** Signs a member in with the access token that the server gave out, and opens the home tabs. */
export async function SetDataLogin(accessToken: string) {
  const recorded = beginLogin(accessToken);
  // What is asked for from here on belongs to the new login, which the line above has begun.
  void Store.dispatch(getDashboardPostData(accessToken, '1'));
  await recorded;
  resetTo('BottomTabNavigation');
}
