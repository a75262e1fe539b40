import type { Page } from '@playwright/test';

import { appToken } from '../server/settings.ts';

/** Opens the app of the page's own server with a sample member signed in already. */
export async function openSignedIn(page: Page, name: 'anna' | 'daniel' | 'ruth') {
  const reply = await page.request.post('/api/user_login', {
    headers: { token: appToken },
    form: { email: `${name}@vellora.test`, password: 'blessed1', device_name: 'Web browser' },
  });
  const { access_token } = (await reply.json()) as { access_token: string };
  // Any page of the server shares the app's storage, and this one doesn't start the app.
  await page.goto('/_local/requests');
  await page.evaluate((token) => {
    localStorage.setItem('vellora-secret:access_Token', token);
    localStorage.setItem('vellora:is_login', 'true');
  }, access_token);
  await page.goto('/');
}
