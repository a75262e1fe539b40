/*
 * Draws the feed's title bar with up to three buttons: inviting friends, writing a post and
 * opening the chats. `bare` overrules the rest and leaves only the title, even if `onShare` is
 * given. The unread count comes from the store and decides both the dot on the chat button and its
 * label, so that screen readers learn what the dot shows.
 */
import { StyleSheet, View } from 'react-native';

import { Header } from '@/components/page/Header';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets, Pictures, type PictureSource } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { useStore } from '@/core/store/Store';
import { open } from '@/navigation/open';

interface FeedTitleBarProps {
  /** Called by the button for inviting friends. Without it there is no button. */
  onShare?: () => void;
  /** Shows only the title. */
  bare: boolean;
}

export function FeedTitleBar({ onShare, bare }: FeedTitleBarProps) {
  // The conversion also covers a missing count: undefined becomes NaN, and NaN > 0 is false, so
  // there is neither a dot nor a number in the label.
  const unread = useStore((state) => Number(state.chatReducer.msgUnreadCount));
  return (
    <Header hideArrow title="Vellora">
      {!bare && (
        <View style={styles.icons}>
          {onShare && (
            <Action source={ImageAssets.share} label="Invite friends" onPress={onShare} />
          )}
          <Action
            source={Pictures.float_post}
            label="New post"
            onPress={() => open('CreatePost')}
          />
          <Action
            source={Pictures.messenger}
            label={unread > 0 ? `Chats, ${unread} unread messages` : 'Chats'}
            marked={unread > 0}
            onPress={() => open('ChatMain')}
          />
        </View>
      )}
    </Header>
  );
}

/**
 * The label is required because the button shows only an icon and has no text that could name it.
 */
interface ActionProps {
  source: PictureSource;
  label: string;
  /** Adds a dot that says that there is something new. */
  marked?: boolean;
  onPress: () => void;
}

function Action({ source, label, marked = false, onPress }: ActionProps) {
  return (
    <PressArea label={label} onPress={onPress} style={styles.button}>
      <Icon source={source} size={22} color={Colors.Common_White} />
      {marked && <View style={styles.dot} />}
    </PressArea>
  );
}

/**
 * An icon of 22 in a button of 44 has 11 blank on each side; the negative margin takes back about
 * that much, so that the last icon sits near the edge. The dot is placed absolutely and so doesn't
 * shift the icon when it appears.
 */
const styles = StyleSheet.create({
  icons: { flexDirection: 'row', marginRight: moderateScale(-10) },
  button: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  dot: {
    position: 'absolute',
    top: moderateScale(8),
    right: moderateScale(8),
    width: 9,
    height: 9,
    borderRadius: 5,
    backgroundColor: Colors.GREEN,
  },
});
