/*
 * Shows the notifications as a paged list with two modes. Normally a press opens an entry and
 * marks it as read; while selecting, it toggles the entry, and the header offers to delete the
 * chosen ones after a question. The rows and their removal come from `useNotifications`, while the
 * selection and the open question are state of this screen.
 */
import { useFocusEffect, useScrollToTop } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { type FlatList } from 'react-native';

import { PagedList } from '@/components/list/PagedList';
import { Dialog } from '@/components/overlay/Dialog';
import { Header } from '@/components/page/Header';
import { HeaderIcon } from '@/components/page/HeaderIcon';
import { Page } from '@/components/page/Page';
import { Pictures } from '@/components/picture/ImageAssets';
import { readNotification } from '@/core/data/notifications';
import { useSelection } from '@/core/hooks/useSelection';
import type { NotificationEntry } from '@/core/records/notifications';
import { openNotification } from '@/navigation/notificationRoutes';
import { TAB_BAR_SPACE } from '@/navigation/useTabBar';
import { selectionTick } from '@/platform/system/haptics';

import { NotificationItem } from './components/NotificationItem';
import { type NotificationRow, useNotifications } from './useNotifications';

/** The member's notifications, newest first. */
export function Notification() {
  const { rows, remove, ...pages } = useNotifications();
  // Empty until the rows are there. Entries that are being deleted are already missing from the
  // rows, so they are missing here as well.
  const ids = rows?.map(({ entry }) => entry.id) ?? [];
  const { selecting, chosen, clear, switchOver, toggle } = useSelection(ids);
  // Whether the question about the chosen entries is open. A swipe deletes its single entry
  // without this question.
  const [asking, setAsking] = useState(false);
  const list = useRef<FlatList<NotificationRow>>(null);
  useScrollToTop(list);

  // Each time the screen gets the focus, it starts without a selection or an open question. The
  // effect also runs again when its callback changes, so `clear` has to keep its identity between
  // renders, or a selection would be cleared as soon as it is made.
  useFocusEffect(
    useCallback(() => {
      clear();
      setAsking(false);
    }, [clear]),
  );

  const press = (entry: NotificationEntry) => {
    if (selecting) return toggle(entry.id);
    // Opening comes first and marking as read isn't awaited, so the member doesn't wait for the
    // server.
    openNotification(entry);
    void readNotification(entry.id);
  };
  // All rows share this handler, and it isn't told which of them was pressed.
  const longPress = () => {
    selectionTick();
    switchOver();
  };
  const deleteChosen = () => {
    setAsking(false);
    // Not awaited, because `remove` hides the rows at once and brings them back if the server
    // doesn't delete them. `chosen` is the list of this render, so clearing the selection
    // afterwards doesn't change what is deleted.
    void remove(chosen);
    clear();
  };

  return (
    <Page
      header={
        <Header title="Notifications" hideArrow={!selecting} onBack={clear}>
          {selecting && chosen.length > 0 && (
            <HeaderIcon
              picture={Pictures.delete_white}
              label="Delete the chosen"
              onPress={() => setAsking(true)}
            />
          )}
        </Header>
      }
    >
      <PagedList
        ref={list}
        items={rows}
        {...pages}
        keyExtractor={({ entry }) => String(entry.id)}
        renderItem={({ item: { entry, day } }) => (
          <NotificationItem
            entry={entry}
            day={day}
            chosen={selecting ? chosen.includes(entry.id) : undefined}
            onPress={() => press(entry)}
            onLongPress={longPress}
            onDelete={() => void remove([entry.id])}
          />
        )}
        emptyPicture={Pictures.notification_empty}
        endText="No more data at the moment"
        endAfter={12}
        spaceBelow={TAB_BAR_SPACE}
      />
      {asking && (
        <Dialog
          title="Are You Sure ?"
          text="This action cannot be reverted."
          onConfirm={deleteChosen}
          onCancel={() => setAsking(false)}
        />
      )}
    </Page>
  );
}
