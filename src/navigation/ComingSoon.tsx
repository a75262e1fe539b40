import { useRoute } from '@react-navigation/native';

import { MessagePage } from '@/components/status/MessagePage';
import { ConstantData } from '@/core/text/ConstantData';

import { goBack } from './open';
import type { RouteName } from './routes';

/** What people press to come here, in the words that they press. */
const doors: Partial<Record<RouteName, string>> = {
  MusicMain: 'Orvo Music',
  StoreMain: 'Store',
  ProductDetail: 'Store',
  YourOrders: 'Your Orders',
  NewsMain: 'News',
  TopStoryDetail: 'News',
  NgoMain: "Ngo's",
  WatchMain: 'Watch',
  TalentMain: 'Explore Talent',
  MatrimonyMain: 'Matrimony',
  MatrimonyRequests: 'Matrimony Requests',
  MatrimonyProfilelDetail: 'Matrimony',
};

/** Stands in for a screen that the app doesn't have yet, so that every way leads somewhere. */
export function ComingSoon() {
  const name = useRoute().name as RouteName;
  return (
    <MessagePage
      title={doors[name] ?? 'This page'}
      text={ConstantData.MESSAGE_FUNCTIONALITY_COMMING_SOON}
      onBack={goBack}
    />
  );
}
