/*
 * Lists the member's conversations and opens one when its row is pressed. The rows come from the
 * chats stored on the device, merged with the messages that wait in the outbox, and are then
 * filtered by the name typed in the header. While the screen is in focus it asks the server for
 * new chats, and the answers reach the list through the stored state. A button above the list
 * leads to the choice of a friend.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { PagedList } from '@/components/list/PagedList';
import { Page } from '@/components/page/Page';
import { SearchHeader } from '@/components/page/SearchHeader';
import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { edges } from '@/components/theme/safeArea';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { askForChats } from '@/core/chat/asking';
import { unsentMessages } from '@/core/chat/outgoing';
import { onSocket } from '@/core/connection/socket';
import { type Id, isAmong } from '@/core/records/shape';
import { useStore } from '@/core/store/Store';
import { contains } from '@/core/text/AppUtils';
import { callArea } from '@/navigation/callArea';
import { open } from '@/navigation/open';

import { ChatRow } from './components/ChatRow';
import { keyOf, type ShownChat, shownChats } from './messages';
import { useChats, useSearchedChats } from './useChats';

/** The member's conversations, the newest first. */
export function ChatMain() {
  const [search, setSearch] = useState('');
  const { chats, failed, searchAgain } = useShownChats();
  const isConnected = useConnections();
  // Stays undefined until the stored chats have been read, which keeps "not loaded yet" apart from
  // an empty list. Spaces around the search text don't count.
  const found = chats?.filter(({ partner }) => contains(partner.full_name, search.trim()));

  return (
    <Page
      header={
        <SearchHeader
          title="Chats"
          placeholder="Search for friends"
          text={search}
          onType={setSearch}
        />
      }
    >
      <PagedList
        items={found}
        keyExtractor={({ partner }) => keyOf(partner)}
        ListHeaderComponent={
          found?.length ? (
            <Text role="heading" style={[CommonStyle.fontMedium15Grey, styles.title]}>
              Messages{' '}
            </Text>
          ) : undefined
        }
        renderItem={({ item }) => (
          <ChatRow
            chat={item}
            matrimony={isConnected(item.partner.user_id)}
            onPress={() => openRow(item)}
          />
        )}
        failed={failed}
        refresh={failed ? searchAgain : undefined}
        emptyPicture={Pictures.no_chat}
        emptyText="No Conversation"
        initialNumToRender={12}
        contentContainerStyle={styles.list}
      />
      <PressArea label="New chat" onPress={() => open('SelectFriend')} style={styles.button}>
        <Icon source={Pictures.newchat} size={BUTTON} />
      </PressArea>
    </Page>
  );
}

/**
 * A row that comes only from unsent messages has no stored chat to pass on, so the conversation is
 * opened by its partner instead.
 */
const openRow = ({ itemList, partner }: ShownChat) =>
  open('MessageScreen', itemList ? { itemList } : { openNewChat: partner });

/** The chats on the device. The app asks the server for new ones each time the screen is shown. */
function useShownChats() {
  const stored = useChats();
  const outbox = useStore((state) => state.globalReducer.outbox);
  useFocusEffect(
    useCallback(() => {
      // Asks at once when the screen gains focus and again at each connect of the socket. What
      // onSocket returns serves as the cleanup when the focus is lost. The empty dependency list
      // keeps the callback the same, otherwise every render would ask the server again.
      askForChats();
      return onSocket('connect', askForChats);
    }, []),
  );
  // Merging runs again only if the stored chats or the outbox change, so typing in the search
  // field doesn't repeat it. The result stays null as long as the stored chats are.
  const chats = useMemo(
    () => stored && shownChats(stored, unsentMessages.among(outbox)),
    [stored, outbox],
  );
  return { chats, ...useSearchedChats(stored !== null) };
}

/** Returns a function that tells whether a member is connected with this one through matrimony. */
function useConnections() {
  const ids = useStore((state) => state.MatrimonyReducer.matriConnectionIds);
  useFocusEffect(useCallback(() => void callArea('getMatriConnectionsIds'), []));
  // Until the ids have arrived as an array, no member counts as connected.
  return (member: Id) => Array.isArray(ids) && isAmong(ids, member);
}

const EDGE = moderateScale(18);
/**
 * The unscaled size for the icon. The list's bottom padding scales it and adds the edge twice,
 * once below the button and once above it.
 */
const BUTTON = 50;

const styles = StyleSheet.create({
  list: {
    paddingHorizontal: EDGE,
    paddingTop: moderateScale(6),
    // Lets the member scroll the last row above the button.
    paddingBottom: moderateScale(BUTTON) + 2 * EDGE + edges.bottom,
  },
  title: { paddingVertical: moderateScale(10) },
  button: { position: 'absolute', right: EDGE, bottom: EDGE + edges.bottom },
});
