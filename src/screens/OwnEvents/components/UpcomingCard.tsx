import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Poster } from '@/components/picture/Poster';
import { PressArea } from '@/components/press/PressArea';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { HostedEvent } from '@/core/records/events';

import { openEvent } from '../openEvent';
import { timeLeft } from '../texts';
import { GuestCount } from './GuestCount';
import { TimeLeftSign } from './TimeLeftSign';
import { WhenAndWhere } from './WhenAndWhere';

/** An event that the member will visit, with the time that is left. */
export function UpcomingCard({ event }: { event: HostedEvent }) {
  const { event_name, image, event_date, invited_count } = event;
  const left = timeLeft(event_date);
  const isToday = left === 'Today';
  return (
    <PressArea
      onPress={() => openEvent(event, 'comes')}
      style={[styles.card, isToday && styles.today]}
    >
      <View style={styles.strip}>
        <View style={!isToday && styles.left}>
          <TimeLeftSign isToday={isToday} size={20} />
        </View>
        <Text style={CommonStyle.fontMedium14Grey}>{left}</Text>
        <View style={isToday ? styles.mirrored : styles.right}>
          <TimeLeftSign isToday={isToday} size={20} />
        </View>
      </View>
      <Poster source={image} style={styles.banner}>
        <View style={styles.row}>
          <Icon source={ImageAssets.TickGreenBg} size={18} />
          <Text numberOfLines={2} style={[CommonStyle.fontMedium15White, styles.name]}>
            {event_name}
          </Text>
          <GuestCount light count={invited_count} />
        </View>
        <WhenAndWhere event={event} screentype="upcoming" />
      </Poster>
    </PressArea>
  );
}

const RADIUS = moderateScale(16);

const styles = StyleSheet.create({
  card: { width: 240, borderRadius: RADIUS, backgroundColor: '#FFD3CC' },
  today: { backgroundColor: '#FBE2B0' },
  strip: { ...inRow(12), minHeight: moderateScale(44), justifyContent: 'center' },
  left: { transform: [{ rotate: '45deg' }] },
  right: { transform: [{ rotate: '315deg' }] },
  mirrored: { transform: [{ scaleX: -1 }] },
  banner: { flexGrow: 1, minHeight: 270, borderRadius: RADIUS },
  row: inRow(8),
  name: { flex: 1 },
});
