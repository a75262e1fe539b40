/*
 * Draws an invitation as a card with the picture on the left and the facts on the right. A press
 * on that part opens the event as an invited one. The caller prepares the text for the guests and
 * picks its place, and may add content such as answer buttons underneath.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale, textBoxScale } from '@/components/theme/ScreenSizing';
import type { HostedEvent } from '@/core/records/events';

import { openEvent } from '../openEvent';
import { GuestCount } from './GuestCount';
import { WhenAndWhere } from './WhenAndWhere';

interface InvitationCardProps {
  event: HostedEvent;
  /**
   * How many people are invited. A long text should be shown beside the host, not beside the name of the
   * event.
   */
  guests: string;
  /**
   * Decides which of the two rows holds the count; it is drawn in just one of them. Without a
   * value it stands beside the name.
   */
  guestsBeside?: 'name' | 'host';
  /**
   * If left out, the surrounding layout decides the width.
   */
  width?: number;
  /** Shown below the invitation, for example the buttons to answer. */
  children?: ReactNode;
}

/** An invitation that waits for an answer. */
export function InvitationCard({
  event,
  guests,
  guestsBeside = 'name',
  width,
  children,
}: InvitationCardProps) {
  const { event_name, image, invited_by } = event;
  // The children stand outside the pressable part. Inside it, a press beside an answer button
  // would open the event.
  return (
    <View style={[styles.card, { width }]}>
      <PressArea onPress={() => openEvent(event, 'invited')} style={styles.event}>
        <Picture source={image} placeholder={ImageAssets.dummyWallpaper} style={styles.picture} />
        <View style={styles.facts}>
          <View style={styles.row}>
            <Text numberOfLines={linesOf(3)} style={[CommonStyle.fontMedium14Grey, styles.name]}>
              {event_name}
            </Text>
            {guestsBeside === 'name' && <GuestCount count={guests} />}
          </View>
          <View style={[styles.row, styles.wraps]}>
            <Text numberOfLines={linesOf(1)} style={styles.host}>{`By ${invited_by}`}</Text>
            {guestsBeside === 'host' && <GuestCount count={guests} />}
          </View>
          <WhenAndWhere event={event} screentype="invites" />
        </View>
      </PressArea>
      {children}
    </View>
  );
}

/**
 * The row of the host may wrap. The host starts from a basis that `textBoxScale` derives from 70
 * and grows into the free space; if the count does not fit beside that basis, it moves to a line
 * of its own. The name has `flex: 1` instead, so it gives way to the count and wraps within its
 * own width.
 */
const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderColor: Colors.LineGreyColor,
    borderRadius: moderateScale(14),
    backgroundColor: Colors.Common_White,
  },
  event: { flexDirection: 'row', gap: moderateScale(12), padding: moderateScale(10) },
  picture: { width: 90, height: 90, borderRadius: 10 },
  facts: { flex: 1, justifyContent: 'space-between', gap: moderateScale(4) },
  row: inRow(8),
  // Large text needs the whole width.
  wraps: { flexWrap: 'wrap', rowGap: 0 },
  name: { flex: 1, textTransform: 'capitalize' },
  host: {
    ...CommonStyle.fontRegular12,
    flexGrow: 1,
    flexBasis: textBoxScale(70),
    color: Colors.GREY4A4A,
  },
});
