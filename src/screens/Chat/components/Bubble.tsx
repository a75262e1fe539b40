import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { LinkedText } from '@/components/text/LinkedText';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { showToast } from '@/core/device/toast';
import { useTask } from '@/core/hooks/useTask';
import { CHAT_MESSAGE_TYPE_IMAGE, CHAT_MESSAGE_TYPE_TEXT } from '@/core/records/chat';
import { open } from '@/navigation/open';
import { openAddress } from '@/platform/files/links';

import { messageParts } from '../messageParts';
import type { ShownMessage } from '../messages';
import { contents } from './contents';
import { Ground } from './Ground';

interface BubbleProps {
  message: ShownMessage;
  isOwn: boolean;
  /**
   * Whether the message is selected, or undefined if no messages are being selected. Unless it is undefined,
   * a press only selects the message.
   */
  chosen?: boolean;
  onChoose: () => void;
  onLongPress: () => void;
  /** Shows a picture in its full size. */
  onView: (message: ShownMessage) => void;
  /** Shown below the message, and pressed together with it. */
  children: ReactNode;
}

/** The content of a message. A press opens it if possible, and a long press selects the message. */
export function Bubble(props: BubbleProps) {
  const { message, isOwn, chosen, onChoose, onLongPress, onView, children } = props;
  const { busy, run } = useTask();
  const isPicture = message.type === CHAT_MESSAGE_TYPE_IMAGE && message.message !== '';
  const isChoosing = chosen !== undefined;

  const openContent = openerOf(message);
  const tryToOpen = () => {
    if (openContent) run(openContent).catch(() => showToast('This could not be opened.'));
  };
  const view = () => onView(message);
  const press = isPicture ? view : openContent && tryToOpen;
  const roleAtRest = press ? 'link' : 'group';

  return (
    <PressArea
      // In a browser, these roles have the same HTML element. Another one would interrupt a long press.
      role={isChoosing ? 'checkbox' : roleAtRest}
      aria-checked={chosen}
      aria-busy={busy}
      // Otherwise an iPhone's screen reader couldn't reach the buttons and links inside.
      accessible={isChoosing || press !== undefined}
      quiet={!press}
      onPress={isChoosing ? onChoose : press}
      onLongPress={onLongPress}
      style={[styles.message, isOwn && styles.ownMessage, busy && styles.busy]}
    >
      {/* While messages are being selected, the buttons inside them can't be pressed. */}
      <View pointerEvents={isChoosing ? 'none' : 'auto'} style={styles.content}>
        <Content message={message} isOwn={isOwn} isChoosing={isChoosing} />
      </View>
      {children}
    </PressArea>
  );
}

/** Returns the function that opens the content of a message. The text of a shared post can be a link. */
function openerOf(message: ShownMessage) {
  const { post_id, message: text } = message;
  if (!post_id) return contents[message.type]?.open?.(message);
  if (/^https?:\/\/[^/]/i.test(text)) return () => openAddress(text);
  return async () => open('PostDetail', { post_id });
}

interface ContentProps extends Pick<BubbleProps, 'message' | 'isOwn'> {
  isChoosing: boolean;
}

function Content({ message, isOwn, isChoosing }: ContentProps) {
  if (message.post_id) return <SharedPost message={message} isOwn={isOwn} />;
  if (message.type !== CHAT_MESSAGE_TYPE_TEXT) return contents[message.type]?.show(message, isOwn);
  const style = isOwn ? styles.ownText : CommonStyle.fontRegular14Grey;
  return (
    <Ground isOwn={isOwn}>
      <LinkedText partsOf={messageParts} plain={isChoosing} style={style} linkStyle={style}>
        {message.message}
      </LinkedText>
    </Ground>
  );
}

const SharedPost = ({ message, isOwn }: Pick<BubbleProps, 'message' | 'isOwn'>) => (
  <Ground red isOwn={isOwn}>
    <View style={styles.post}>
      <Icon source={Pictures.icon} size={34} />
      <View style={styles.postTexts}>
        <Text numberOfLines={3} style={[styles.ownText, styles.link]}>
          {message.message}
        </Text>
        <Text style={CommonStyle.fontRegular12White}>Posted By: {message.post_user_name}</Text>
      </View>
    </View>
  </Ground>
);

const styles = StyleSheet.create({
  message: { maxWidth: '100%', alignItems: 'flex-start', gap: 3 },
  ownMessage: { alignItems: 'flex-end' },
  busy: { opacity: 0.6 },
  content: { maxWidth: '100%' },
  ownText: CommonStyle.fontRegular14White,
  post: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(10) },
  postTexts: { flexShrink: 1, gap: 2 },
  link: { textDecorationLine: 'underline' },
});
