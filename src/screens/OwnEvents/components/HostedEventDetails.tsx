/*
 * Lays out one hosted event from top to bottom: the time left, the picture, the date, the name and
 * description, the place and the count of guests. All values come from the `event` property, and
 * no state is kept. The host can go on from here to the list of invited people, and a place with
 * known coordinates leads to a map.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets, Pictures, type PictureSource } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Fact } from '@/components/text/Fact';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale, textScale } from '@/components/theme/ScreenSizing';
import { openMapPage } from '@/core/data/places';
import type { HostedEvent } from '@/core/records/events';
import { open } from '@/navigation/open';

import { timeLeft, weekdayAndTime } from '../texts';

interface HostedEventDetailsProps {
  event: HostedEvent;
  /** Only the host may see who is invited. */
  isHost: boolean;
}

/** All details of a hosted event. */
export function HostedEventDetails({ event, isHost }: HostedEventDetailsProps) {
  // The counts are `totalaccepted` and `totalinvite` here, whereas OwnEventCard reads other fields
  // of the same record for its counts.
  const { id, event_name, description, image, event_date, totalaccepted, totalinvite } = event;
  // A guest still sees the sign for invited people, but cannot press it. The last line shows 3
  // accepted of 5 invited as "3/5"; if nobody is invited it is "0/0", whatever the accepted count
  // says.
  return (
    <View style={styles.page}>
      <View style={styles.line}>
        <Text style={CommonStyle.fontRegular14Grey7070}>Enjoy Your Show</Text>
        <Text style={styles.timeLeft}>
          {timeLeft(event_date, { over: 'Event was completed!' })}
        </Text>
      </View>
      <Picture source={image} placeholder={ImageAssets.dummyWallpaper} style={styles.banner} />
      <View style={styles.line}>
        <Text style={styles.date}>{weekdayAndTime(event_date)}</Text>
        <PressArea
          label="Invited people"
          disabled={!isHost}
          onPress={() => open('InvitedpeopleList', { id })}
          style={styles.guests}
        >
          <Icon source={Pictures.invite_people_for_event} size={22} color={Colors.GREY4A4A} />
        </PressArea>
      </View>
      <View style={styles.about}>
        <Text role="heading" style={styles.name}>
          {event_name}
        </Text>
        <Text style={styles.description}>{description}</Text>
      </View>
      <Venue event={event} />
      <Line
        icon={Pictures.invite_people_for_event}
        text={totalinvite > 0 ? `${totalaccepted}/${totalinvite}` : '0/0'}
      />
    </View>
  );
}

/** Opens a map if the coordinates are known. */
function Venue({
  event: { location, latitude, longitude },
}: Pick<HostedEventDetailsProps, 'event'>) {
  // Compares with undefined because 0 is a valid coordinate: latitude 0 with longitude 10 still
  // gives a point, which a plain truth test would drop. One coordinate alone gives none.
  const point =
    latitude !== undefined && longitude !== undefined ? { latitude, longitude } : undefined;
  // `disabled` stops the press if there is no point. The check inside `onPress` also tells
  // TypeScript that `point` is defined.
  return (
    <PressArea role="link" disabled={!point} onPress={() => point && void openMapPage(point)}>
      <Line icon={ImageAssets.location} text={location} />
    </PressArea>
  );
}

/**
 * Shared by the place and the guest count, so that both rows have the same sign size and height.
 */
const Line = ({ icon, text }: { icon: PictureSource; text: string }) => (
  <Fact icon={icon} size={18} textStyle={CommonStyle.fontRegular14Grey} style={styles.fact}>
    {text}
  </Fact>
);

/**
 * The box for the guests is 44 wide around a sign of 22, which gives fingers more room, and
 * `flex-end` keeps the sign at the right edge. The date takes at least 66% of its row and may
 * shrink, so a long one wraps instead of pushing the sign out.
 */
const styles = StyleSheet.create({
  page: { gap: moderateScale(14), padding: moderateScale(18) },
  line: { ...inRow(12), justifyContent: 'space-between' },
  timeLeft: { ...CommonStyle.fontMedium14, color: Colors.Common_Red },
  banner: { width: '100%', height: 260, borderRadius: moderateScale(16) },
  date: {
    ...CommonStyle.fontMedium13Grey,
    minWidth: '66%',
    flexShrink: 1,
    padding: moderateScale(10),
    borderRadius: moderateScale(10),
    backgroundColor: Colors.PartitionLineGreyColor,
    overflow: 'hidden',
  },
  guests: { width: 44, height: 44, alignItems: 'flex-end', justifyContent: 'center' },
  about: {
    gap: moderateScale(8),
    paddingVertical: moderateScale(14),
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.LineGreyColor,
  },
  name: CommonStyle.pageHeadingBlack,
  description: { ...CommonStyle.fontRegular14Grey, lineHeight: textScale(21) },
  fact: { minHeight: 30 },
});
