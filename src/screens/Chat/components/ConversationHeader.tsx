/*
 * The header of an open conversation, with the partner's picture, name and current activity.
 * activityOf turns the typing flag and the presence into one line of text, which is left out if
 * nothing is known. The whole block is one button that opens the partner's profile. The component
 * only displays its props and keeps no state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Header } from '@/components/page/Header';
import { Avatar } from '@/components/picture/Avatar';
import { PressArea } from '@/components/press/PressArea';
import { TimeAgo } from '@/components/text/TimeAgo';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { FriendStatus } from '@/core/data/friendStatus';
import type { ChatPartner } from '@/core/records/chat';
import type { Id } from '@/core/records/shape';
import { getTimeSlicewithtimestamp } from '@/core/text/time';
import { openProfile } from '@/navigation/openProfile';

import { isConnected } from '../closedReason';
import { MatrimonyMark } from './ChatRow';

interface ConversationHeaderProps {
  partner: ChatPartner;
  /**
   * Undefined counts as not connected, so there is no matrimony mark until a status is given.
   */
  status: FriendStatus | undefined;
  /** "Online", or the time of the partner's last visit in Unix seconds. */
  presence: Id | undefined;
  /**
   * Takes precedence over the presence for as long as it is true.
   */
  typing: boolean;
  /** By default the arrow returns to the previous screen. */
  onBack?: () => void;
}

/**
 * The seconds arrive as a string and are turned into milliseconds: '1700000000' becomes
 * 1700000000000. It stands outside the component, so TimeAgo gets the same function at each
 * render.
 */
const lastSeen = (seconds: string) =>
  `last seen ${getTimeSlicewithtimestamp(Number(seconds) * 1000)}`;

/**
 * The order of the checks matters. Typing comes first, and "Online" and undefined are returned as
 * they are, so that only a time reaches TimeAgo. The presence can be a number or a string there,
 * so it is made a string for lastSeen. An undefined result makes the header leave out the second
 * line.
 */
function activityOf({ typing, presence }: ConversationHeaderProps): ReactNode {
  if (typing) return 'typing...';
  if (presence === undefined || presence === 'Online') return presence;
  return <TimeAgo time={String(presence)} phrase={lastSeen} />;
}

/** Shows the partner, and whether they are online or typing. */
export function ConversationHeader(props: ConversationHeaderProps) {
  // All the props are kept together as well, because activityOf reads two of them itself.
  const { partner, status, onBack } = props;
  const activity = activityOf(props);
  return (
    <Header onBack={onBack}>
      <PressArea onPress={() => openProfile(partner)} style={styles.partner}>
        <Avatar source={partner.profile_image} size={38} />
        <View style={styles.texts}>
          <View style={styles.line}>
            <Text
              role="heading"
              numberOfLines={2}
              style={[CommonStyle.fontMedium16White, styles.name]}
            >
              {partner.full_name}
            </Text>
            {isConnected(status) && <MatrimonyMark />}
          </View>
          {activity !== undefined && (
            <Text numberOfLines={1} style={CommonStyle.fontRegular12White}>
              {activity}
            </Text>
          )}
        </View>
      </PressArea>
    </Header>
  );
}

/**
 * The block fills the header and is at least 44 high, so it is easy to press even with a name
 * alone. The name may shrink, which leaves room for the mark beside a long one.
 */
const styles = StyleSheet.create({
  partner: {
    flex: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(10),
  },
  texts: { flex: 1, gap: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(6) },
  name: { flexShrink: 1 },
});
