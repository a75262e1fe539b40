import { ApiList } from '@/core/ApiList';
import { checkinternet } from '@/core/AppUtils';
import { ask } from '@/core/request';
import { endLogin, isSignedIn } from '@/core/session';
import { showToast } from '@/core/toast';

/**
 * Logs the member out here at once; the server hears of it on the way. What it answers is told to
 * nobody who has signed in meanwhile.
 */
export async function CallLogoutApi() {
  if (!isSignedIn()) return;
  // Asked first: the request carries the token that ends with the login.
  const request = ask({ path: ApiList.LOGOUT, outlivesLogin: true, quiet: true });
  void endLogin();
  const outcome = await request;
  if (isSignedIn()) return;
  if (outcome.kind === 'refused') showToast(outcome.reply.message);
  if (outcome.kind === 'noAnswer') {
    void checkinternet((connected) => {
      if (connected !== false) showToast("You are logged out here, but the server didn't answer.");
    });
  }
}
