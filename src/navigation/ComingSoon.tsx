import { useRoute } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/components/Colors';
import { CommonStyle } from '@/components/CommonStyle';
import { PressArea } from '@/components/PressArea';
import { moderateScale } from '@/components/ScreenSizing';
import { ConstantData } from '@/core/ConstantData';

import { goBack } from './open';
import type { RouteName } from './routes';

/** What people press to come here, in the words that they press. */
const doors: Partial<Record<RouteName, string>> = {
  Friends: 'Friends',
  Event: 'Events',
  StoryUploadScreen: 'Add Story',
  CreatePost: 'Create Post',
  MyTestimony: 'Write Testimony',
  HelpRequest: 'Help Request',
  PrayerRequest: 'Prayer Request',
  ChatMain: 'Chats',
  MessageScreen: 'Chat',
  SharePostInApp: 'Share in a chat',
  ProfileMain: 'My Profile',
  FriendsProfileMain: 'Profile',
  EventMain: 'Book Live Events',
  EventMainBeforeLogin: 'Events',
  BookEvent: 'Event',
  BookEventBeforeLogin: 'Event',
  CompleteBooking: 'Your Ticket',
  CreateEventMain: 'Events',
  InviteAllList: 'Invitations',
  EventDetailsScreen: 'Event',
  MusicMain: 'Orvo Music',
  QuizMain: 'Quiz',
  QuizResult: 'Quiz Result',
  HomeScreenNonChr: 'Welcome',
  NearbyChurchMain: 'Nearby Church',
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
    <View style={styles.page}>
      <Text role="heading" style={[CommonStyle.pageHeadingWhite, styles.text]}>
        {doors[name] ?? 'This page'}
      </Text>
      <Text style={[CommonStyle.fontRegular14White, styles.text]}>
        {ConstantData.MESSAGE_FUNCTIONALITY_COMMING_SOON}
      </Text>
      <PressArea onPress={goBack} style={styles.button}>
        <Text style={CommonStyle.fontMedium14White}>Back</Text>
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(12),
    padding: moderateScale(24),
    backgroundColor: Colors.GRADIENT_COLOR2,
  },
  text: { textAlign: 'center' },
  button: {
    minHeight: 44,
    justifyContent: 'center',
    marginTop: moderateScale(12),
    paddingHorizontal: moderateScale(28),
    borderRadius: 22,
    backgroundColor: Colors.White_Opacity_10,
  },
});
