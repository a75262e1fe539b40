import type { Page } from '@playwright/test';

import { appToken } from '../server/settings.ts';

/** Opens the app in this page as a sample member who is already signed in. */
export async function openSignedIn(page: Page, name: 'anna' | 'daniel' | 'ruth') {
  const reply = await page.request.post('/api/user_login', {
    headers: { token: appToken },
    form: { email: `${name}@vellora.test`, password: 'blessed1', device_name: 'Web browser' },
  });
  const { access_token } = (await reply.json()) as { access_token: string };
  // This page has the same storage as the app, but doesn't start it.
  await page.goto('/_local/requests');
  await page.evaluate((token) => {
    localStorage.setItem('vellora-secret:access_Token', token);
    localStorage.setItem('vellora:is_login', 'true');
  }, access_token);
  await page.goto('/');
}
