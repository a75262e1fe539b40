/*
 * Shows one event of the host as a card: picture and texts on top, a strip of three cells below,
 * and two buttons in the upper right corner. A press on the card opens the event in the host's
 * view, while the buttons ask for deletion or open the list of invited people. The card keeps no
 * state and deletes nothing itself; it only calls `onDelete`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale } from '@/components/theme/ScreenSizing';
import type { HostedEvent } from '@/core/records/events';
import { open } from '@/navigation/open';

import { openEvent } from '../openEvent';
import { clockTime, longDate, timeLeft } from '../texts';
import { GuestCount } from './GuestCount';
import { TimeLeftSign } from './TimeLeftSign';

interface OwnEventCardProps {
  event: HostedEvent;
  /**
   * Called straight from the button, without a question first. A confirmation is up to the caller.
   */
  onDelete: () => void;
}

/** An event that the member hosts, with buttons to see its guests and to delete it. */
export function OwnEventCard({ event, onDelete }: OwnEventCardProps) {
  const { id, event_name, image, location, event_date } = event;
  // With 3 accepted of 8 invited, the first cell reads "3/8", and the button in the corner shows
  // just the 3.
  const { invitedaccepted_count: accepted, invited_count: invited } = event;
  // This text also steers the sign in the middle cell: an empty text hides the sign, and exactly
  // "Today" sets `isToday`. Rewording "Today" in `timeLeft` would therefore change the sign too.
  const left = timeLeft(event_date, { left: 'left' });
  // The buttons come after the pressable card, not inside it. They lie on top of it, so a press on
  // Delete does not open the event as well.
  return (
    <View style={styles.card}>
      <PressArea onPress={() => openEvent(event, 'host')}>
        <View style={styles.event}>
          <Picture source={image} placeholder={ImageAssets.dummyWallpaper} style={styles.picture} />
          <View style={styles.texts}>
            <Text numberOfLines={linesOf(3)} style={CommonStyle.fontMedium15Grey}>
              {event_name}
            </Text>
            <Text numberOfLines={linesOf(1)} style={styles.detail}>
              {location}
            </Text>
            <Text numberOfLines={linesOf(1)} style={styles.detail}>
              {longDate(event_date)}
            </Text>
          </View>
        </View>
        <View style={styles.strip}>
          <Cell caption="Accepted">{`${accepted}/${invited}`}</Cell>
          <Cell sign={left !== '' && <TimeLeftSign isToday={left === 'Today'} size={16} />}>
            {left}
          </Cell>
          <Cell caption="Time">{clockTime(event)}</Cell>
        </View>
      </PressArea>
      <View style={styles.buttons}>
        <PressArea label={`Delete ${event_name}`} onPress={onDelete} style={styles.button}>
          <Icon source={Pictures.delete} size={18} color={Colors.Common_Red} />
        </PressArea>
        <PressArea
          label={`Invited people: ${accepted} accepted`}
          onPress={() => open('InvitedpeopleList', { id })}
          style={styles.button}
        >
          <GuestCount count={accepted} />
        </PressArea>
      </View>
    </View>
  );
}

interface CellProps {
  children: string;
  /** Shown before the text. */
  sign?: ReactNode;
  /** Shown below the text. */
  caption?: string;
}

/**
 * Stacks a value above its caption. The middle cell passes no caption, and then no empty line is
 * left below the value; centring keeps it in the middle of the strip.
 */
const Cell = ({ children, sign, caption }: CellProps) => (
  <View style={styles.cell}>
    <View style={styles.value}>
      {sign}
      <Text style={styles.valueText}>{children}</Text>
    </View>
    {caption !== undefined && <Text style={styles.caption}>{caption}</Text>}
  </View>
);

/**
 * Shared by the texts and the buttons, whose positions depend on each other.
 */
const PADDING = moderateScale(10);
/**
 * The least width of a button, and also the room kept free for it. At a scale of 1 the texts end
 * 10 + 48 = 58 from the right edge, while a button of 48 that starts 5 from that edge reaches to
 * 53. That leaves a gap of 5. A wider count uses up this gap.
 */
const BUTTON = 48;

/**
 * `overflow` cuts the square corners of the strip to the round ones of the card. The buttons are
 * positioned absolutely, so they take no height from the card, and the texts need the extra
 * padding on the right to stay clear of them.
 */
const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderColor: Colors.LineGreyColor,
    borderRadius: moderateScale(14),
    backgroundColor: Colors.Common_White,
    overflow: 'hidden',
  },
  event: {
    flexDirection: 'row',
    gap: moderateScale(12),
    padding: PADDING,
    // Leaves room for the buttons.
    paddingRight: PADDING + BUTTON,
  },
  picture: { width: 90, height: 90, borderRadius: 10 },
  texts: { flex: 1, justifyContent: 'space-around' },
  detail: { ...CommonStyle.fontRegular12, color: Colors.GREY4A4A },
  buttons: { position: 'absolute', top: PADDING, right: PADDING / 2 },
  button: { minWidth: BUTTON, minHeight: 45, alignItems: 'center', justifyContent: 'center' },
  // The background shows as thin lines between the cells.
  strip: {
    flexDirection: 'row',
    gap: 1,
    paddingTop: 1,
    backgroundColor: Colors.LineGreyColor,
  },
  cell: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(2),
    minHeight: moderateScale(50),
    padding: moderateScale(6),
    backgroundColor: Colors.Common_White,
  },
  value: inRow(5),
  valueText: { ...CommonStyle.fontMedium13Grey, flexShrink: 1, textAlign: 'center' },
  caption: { ...CommonStyle.fontRegular12, color: Colors.GREY4A4A },
});
