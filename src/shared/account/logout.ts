import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { endLogin, isSignedIn } from '@/core/connection/session';
import { showToast } from '@/core/device/toast';
import { checkinternet } from '@/core/text/AppUtils';

/**
 * Logs the member out at once, and then tells the server. If somebody else has signed in meanwhile, a failure
 * isn't shown.
 */
export async function CallLogoutApi() {
  if (!isSignedIn()) return;
  // This comes first, because the request needs the token, which is deleted when the login ends.
  const request = ask({ path: ApiList.LOGOUT, outlivesLogin: true, quiet: true });
  void endLogin({ discardsUnsent: true });
  const outcome = await request;
  if (isSignedIn()) return;
  if (outcome.kind === 'refused') showToast(outcome.reply.message);
  if (outcome.kind === 'noAnswer') {
    void checkinternet((connected) => {
      if (connected !== false) showToast("You are logged out here, but the server didn't answer.");
    });
  }
}
