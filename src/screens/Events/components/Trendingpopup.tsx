import { StyleSheet, Text, View } from 'react-native';

import { ButtonComp } from '@/components/ButtonComp';
import { Colors } from '@/components/Colors';
import { CommonStyle } from '@/components/CommonStyle';
import { Icon } from '@/components/Icon';
import { Pictures } from '@/components/ImageAssets';
import { Overlay } from '@/components/Overlay';
import { PressArea } from '@/components/PressArea';
import { moderateScale } from '@/components/ScreenSizing';
import type { TicketedEvent } from '@/core/records/events';

import { EventPoster } from './EventPoster';

interface TrendingpopupProps {
  event: TicketedEvent;
  onBook: () => void;
  onClose: () => void;
}

/** The event that most people go to this week. Only its buttons and the back key close it. */
export const Trendingpopup = ({ event, onBook, onClose }: TrendingpopupProps) => (
  <Overlay place="full" onClose={onClose} label="Trending event of the week">
    <View style={styles.page}>
      <PressArea label="Close" onPress={onClose} style={styles.close}>
        <Icon source={Pictures.floating_close} size={20} color={Colors.Common_White} />
      </PressArea>
      <EventPoster event={event} style={styles.card}>
        <ButtonComp title="Book Now" onPress={onBook} btnContainerStyle={styles.button} />
      </EventPoster>
      <Text role="heading" style={styles.title}>
        #Trending event of the week
      </Text>
    </View>
  </Overlay>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    paddingHorizontal: moderateScale(20),
    paddingVertical: moderateScale(60),
  },
  close: {
    alignSelf: 'flex-end',
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  card: { flex: 1, borderRadius: moderateScale(24) },
  title: {
    ...CommonStyle.fontMedium14White,
    position: 'absolute',
    top: moderateScale(60) + 44 + moderateScale(18),
    alignSelf: 'center',
    paddingHorizontal: moderateScale(16),
    paddingVertical: moderateScale(8),
    borderRadius: moderateScale(18),
    backgroundColor: Colors.Common_BLACK_60,
    overflow: 'hidden',
  },
  button: { minHeight: 48, marginTop: moderateScale(8), borderRadius: 24 },
});
