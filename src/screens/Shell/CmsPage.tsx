import { Page } from '@/components/page/Page';
import type { WebPageName } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/routes';

import { ServerPage } from './components/ServerPage';

interface ServedPage {
  path: string;
  title: string;
}

const pages: Record<WebPageName, ServedPage> = {
  Terms: { path: 'terms', title: 'T&C' },
  Cookies: { path: 'cookies', title: 'Cookies Policy' },
  About: { path: 'about', title: 'About' },
  Privacy: { path: 'privacy-policy', title: 'Privacy Policy' },
  HelpSupport: { path: 'help-support', title: 'Help & Support' },
  SettingPrivacy: { path: 'setting-privacy', title: 'Settings & Privacy' },
};

/** One of the pages about the app that the server publishes. */
export function CmsPage({ route }: ScreenProps<'CmsPage'>) {
  // Opened from the console it may come without a page.
  const page: ServedPage | undefined = pages[route.params?.page];
  return <Page title={page?.title}>{page && <ServerPage {...page} />}</Page>;
}
