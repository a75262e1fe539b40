import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/components/Colors';
import { CommonStyle } from '@/components/CommonStyle';
import { Icon } from '@/components/Icon';
import { Pictures } from '@/components/ImageAssets';
import { PressArea } from '@/components/PressArea';
import { ProfilePicFullScreen } from '@/components/ProfilePicFullScreen';
import { RedGround } from '@/components/RedGround';
import { moderateScale } from '@/components/ScreenSizing';
import { CHAT_MESSAGE_TYPE_IMAGE, CHAT_MESSAGE_TYPE_TEXT } from '@/core/chat/records';
import { showToast } from '@/core/toast';
import { openAddress } from '@/platform/links';

import type { ShownMessage } from '../messages';
import { contents } from './contents';
import { MessageText } from './MessageText';

interface BubbleProps {
  message: ShownMessage;
  isOwn: boolean;
  /** Whether it is chosen, while messages are being chosen: then a press does nothing else. */
  chosen?: boolean;
  onChoose: () => void;
  onLongPress: () => void;
  /** Stands below, and belongs to it. */
  children: ReactNode;
}

/** What a message says or holds. A long press chooses it, a press opens what can be opened. */
export function Bubble(props: BubbleProps) {
  const { message, isOwn, chosen, onChoose, onLongPress, children } = props;
  const [viewed, setViewed] = useState(false);
  const isPicture = message.type === CHAT_MESSAGE_TYPE_IMAGE && message.message !== '';
  const isChoosing = chosen !== undefined;

  const way = wayOut(message);
  const follow = async () => {
    await way?.()?.catch(() => showToast('This could not be opened.'));
  };
  const open = isPicture ? () => setViewed(true) : way && (() => void follow());

  return (
    <>
      <PressArea
        // Browsers make all of these from the same element: one that is replaced loses the finger on it.
        role={isChoosing ? 'checkbox' : open ? 'link' : 'group'}
        aria-checked={chosen}
        quiet={!open}
        onPress={isChoosing ? onChoose : open}
        onLongPress={onLongPress}
        style={[styles.message, isOwn && styles.ownMessage]}
      >
        <Content message={message} isOwn={isOwn} isChoosing={isChoosing} />
        {children}
      </PressArea>
      {viewed && <ProfilePicFullScreen imageurl={message.message} visiblestatus={setViewed} />}
    </>
  );
}

/** Where a press on a message leads out of the conversation. A shared post's text is its link. */
function wayOut({ type, message, post_id }: ShownMessage) {
  if (post_id) return /^https?:\/\/[^/]/i.test(message) ? () => openAddress(message) : undefined;
  const open = contents[type]?.open;
  return open && (() => open(message));
}

interface ContentProps extends Pick<BubbleProps, 'message' | 'isOwn'> {
  isChoosing: boolean;
}

function Content({ message, isOwn, isChoosing }: ContentProps) {
  if (message.post_id) return <SharedPost message={message} isOwn={isOwn} />;
  if (message.type !== CHAT_MESSAGE_TYPE_TEXT) return contents[message.type]?.show(message.message);
  const text = (
    <MessageText style={isOwn ? styles.ownText : CommonStyle.fontRegular14Grey} plain={isChoosing}>
      {message.message}
    </MessageText>
  );
  return isOwn ? <Red isOwn>{text}</Red> : <View style={[styles.bubble, styles.grey]}>{text}</View>;
}

const SharedPost = ({ message, isOwn }: Pick<BubbleProps, 'message' | 'isOwn'>) => (
  <Red isOwn={isOwn}>
    <View style={styles.post}>
      <Icon source={Pictures.icon} size={34} />
      <View style={styles.postTexts}>
        <Text numberOfLines={3} style={[styles.ownText, styles.link]}>
          {message.message}
        </Text>
        <Text style={CommonStyle.fontRegular12White}>Posted By: {message.post_user_name}</Text>
      </View>
    </View>
  </Red>
);

const Red = ({ isOwn, children }: { isOwn: boolean; children: ReactNode }) => (
  <RedGround style={[styles.bubble, isOwn ? styles.own : styles.partners]}>{children}</RedGround>
);

const RADIUS = moderateScale(16);

const styles = StyleSheet.create({
  message: { maxWidth: '100%', alignItems: 'flex-start', gap: 3 },
  ownMessage: { alignItems: 'flex-end' },
  bubble: {
    // A word may be longer than the line.
    maxWidth: '100%',
    paddingHorizontal: moderateScale(14),
    paddingVertical: moderateScale(9),
    borderRadius: RADIUS,
  },
  own: { borderBottomRightRadius: 0 },
  partners: { borderBottomLeftRadius: 0 },
  grey: { backgroundColor: Colors.GREYE9E9, borderBottomLeftRadius: 0 },
  ownText: CommonStyle.fontRegular14White,
  post: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(10) },
  postTexts: { flexShrink: 1, gap: 2 },
  link: { textDecorationLine: 'underline' },
});
