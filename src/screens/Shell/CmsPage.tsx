import { View } from 'react-native';

import { BackArrowHeaderNew } from '@/components/BackArrowHeaderNew';
import { CommonStyle } from '@/components/CommonStyle';
import { GradientWrapper } from '@/components/GradientWrapper';
import { ScreenWrapper } from '@/components/ScreenWrapper';
import type { WebPageName } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/routes';

import { ServerPage } from './components/ServerPage';

interface Page {
  path: string;
  title: string;
}

const pages: Record<WebPageName, Page> = {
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
  const page: Page | undefined = pages[route.params?.page];
  return (
    <ScreenWrapper>
      <GradientWrapper>
        <BackArrowHeaderNew title={page?.title} />
        <View style={CommonStyle.whiteFlex}>{page && <ServerPage {...page} />}</View>
      </GradientWrapper>
    </ScreenWrapper>
  );
}
