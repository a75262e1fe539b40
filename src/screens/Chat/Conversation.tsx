/*
 * Puts one conversation together: a header, the list of messages, and a message bar or the reason
 * why the member can't write. The hooks supply messages, presence and permission for the same
 * partner, and useInView feeds both the presence and the reading hook. Choosing messages swaps the
 * header for one that acts on the chosen ones, and viewing a picture lays a full-screen view with
 * its own header over the page. The parent has to know the partner before it renders this.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { TalkList, type TalkListHandle } from '@/components/list/TalkList';
import { ProfilePicFullScreen } from '@/components/media/ProfilePicFullScreen';
import { Page } from '@/components/page/Page';
import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';
import { Failure } from '@/components/status/Failure';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { edges } from '@/components/theme/safeArea';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { useSelection } from '@/core/hooks/useSelection';
import type { ChatPartner } from '@/core/records/chat';
import { useStore } from '@/core/store/Store';

import { addressIn } from './Attachments/attachments';
import { isMatrimony } from './closedReason';
import { ChosenHeader } from './components/ChosenHeader';
import { ConversationHeader } from './components/ConversationHeader';
import { MessageBar } from './components/MessageBar';
import { MessageItem } from './components/MessageItem';
import { dayAbove, type ShownMessage } from './messages';
import { useInView } from './useInView';
import { useMayWrite } from './useMayWrite';
import { useMessages } from './useMessages';
import { usePresence } from './usePresence';
import { useReading } from './useReading';

const idOf = ({ message_id }: ShownMessage) => message_id;

/** The messages between two members, with the field for the next one below them. */
export function Conversation({ partner }: { partner: ChatPartner }) {
  const inView = useInView();
  const { messages, hasOlder, failed, loadOlder, reload } = useMessages(partner);
  const presence = usePresence(partner.user_id, inView);
  // The bar appears only if isKnown is true and there is no reason against writing. Until then the
  // space below the list stays empty, so the member can't begin a message that would turn out to
  // be forbidden.
  const { status, isKnown, reason } = useMayWrite(partner);
  // The selection holds ids and not messages. The header looks each id up in the current messages,
  // and an id that is no longer among them is left out.
  const { chosen, toggle, clear } = useSelection(messages?.map(idOf) ?? []);
  const list = useRef<TalkListHandle>(null);
  const [viewed, view] = useState<ShownMessage>();
  // An empty conversation shows the greeting only once this is set. Before that, the empty list is
  // shown, as messages may still arrive.
  const isComplete = useStore((state) => state.manageChatReducer.newDeviceSync);
  useReading(partner, messages, inView);

  // The header and the rows both depend on this. Rows get undefined for chosen while nothing is
  // selected, which differs from false, the value for an unselected row during a selection.
  const isChoosing = chosen.length > 0;
  // The messages run from new to old, so the one written before is at the next index. With three
  // messages loaded, index 2 has none before it. If older ones exist, its day stays blank, because
  // an unloaded message may belong to the same day and the date would then stand in the wrong
  // place. If there are none, it gets its date.
  const dayOf = (message: ShownMessage, index: number) => {
    const before = messages?.[index + 1];
    return !before && hasOlder ? '' : dayAbove(message, before);
  };
  // Shared by the page header and the bar of the full-screen picture, so both show the same status
  // and presence.
  const person = { partner, status, ...presence };

  return (
    <Page
      header={
        isChoosing ? (
          <ChosenHeader
            partner={partner}
            messages={chosen.flatMap((id) => messages?.find((one) => idOf(one) === id) ?? [])}
            onDone={clear}
          />
        ) : (
          <ConversationHeader {...person} />
        )
      }
    >
      {failed && (
        <View>
          <Failure inline text="This conversation could not be loaded." onRetry={reload} />
        </View>
      )}
      {messages?.length === 0 && isComplete && !failed ? (
        <Greeting />
      ) : (
        <TalkList
          ref={list}
          label={`Messages with ${partner.full_name}`}
          items={messages ?? []}
          keyOf={idOf}
          renderItem={(message, index) => (
            <MessageItem
              message={message}
              partner={partner}
              day={dayOf(message, index)}
              chosen={isChoosing ? chosen.includes(idOf(message)) : undefined}
              onChoose={toggle}
              onView={view}
            />
          )}
          onOldest={loadOlder}
        />
      )}
      <View style={styles.bottom}>
        {reason !== undefined && <Text style={styles.reason}>{reason}</Text>}
        {isKnown && reason === undefined && (
          <MessageBar
            partner={partner}
            placeholder={isMatrimony(status) ? 'Message on matri' : 'Message'}
            onSent={() => list.current?.showNewest()}
          />
        )}
      </View>
      {viewed && (
        <ProfilePicFullScreen
          islocal
          imageurl={fullSize(viewed)}
          visiblestatus={() => view(undefined)}
          bar={<ConversationHeader {...person} onBack={() => view(undefined)} />}
        />
      )}
    </Page>
  );
}

/** The address of the whole picture. The conversation shows a smaller copy from the folder "low". */
const fullSize = (message: ShownMessage) => addressIn(message)!.replace('/low/', '//');

const Greeting = () => (
  <View style={styles.greeting}>
    <Icon source={Pictures.msg_icon} size={64} />
    <Text style={CommonStyle.fontRegular14Grey7070}>Say Hello to start a conversation</Text>
  </View>
);

const styles = StyleSheet.create({
  greeting: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: moderateScale(12) },
  // As high as the message bar, so that nothing moves when the bar appears.
  bottom: {
    minHeight: moderateScale(60),
    justifyContent: 'center',
    paddingHorizontal: moderateScale(12),
    paddingBottom: edges.bottom,
  },
  reason: {
    ...CommonStyle.fontMedium14Grey,
    paddingVertical: moderateScale(12),
    textAlign: 'center',
  },
});
