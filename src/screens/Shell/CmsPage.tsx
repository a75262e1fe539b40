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

/** Shows one of the web pages about the app that the server publishes. */
export function CmsPage({ route }: ScreenProps<'CmsPage'>) {
  // If this route is opened from the console, the parameter may be missing.
  const page: ServedPage | undefined = pages[route.params?.page];
  return <Page title={page?.title}>{page && <ServerPage {...page} />}</Page>;
}
