/*
 * Shows the stored notifications as a list in which each entry can be read or deleted, and all can
 * be marked as read together. Pressing an entry first marks it as read and then leaves this
 * screen, to a place that depends on its subject. Reading one and reading all run through the same
 * task hook, while deleting goes straight to the shared data. The rows come from the stored list,
 * not from state in this component.
 */
import { StyleSheet, Text, View } from 'react-native';

import { PagedList } from '@/components/list/PagedList';
import { Page } from '@/components/page/Page';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale } from '@/components/theme/ScreenSizing';
import {
  deleteNotifications,
  notifications,
  readAllNotifications,
  readNotification,
} from '@/core/data/notifications';
import { useStoredList } from '@/core/hooks/useStoredList';
import { useTask } from '@/core/hooks/useTask';
import type { NotificationEntry } from '@/core/records/notifications';
import { closeScreen, openFrom } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { useBooker } from './booker';

const END = 'No more data at the moment';

/** The member's notifications. Those about a booking open its ticket. */
export function BookingNotification({ route }: ScreenProps<'BookingNotification'>) {
  const { history, ticket } = useBooker();
  const pages = useStoredList(notifications);
  const { run } = useTask();

  // Only the exact subject "Book Event" leads to a booking. With "812" in the other field it opens
  // ticket 812, and with an empty field it opens the booking history, because there is no ticket
  // to name. Entries with another subject just close this screen.
  const read = ({ id, subject, other }: NotificationEntry) =>
    run(async (isOpen) => {
      // Whether the screen is open is asked after the wait, since the member may have left in the
      // meantime. Without this check a late answer would move them away from where they are now.
      // If marking as read doesn't succeed, the screen stays as it is.
      if (!(await readNotification(id)) || !isOpen()) return;
      if (subject !== 'Book Event') closeScreen(route);
      else if (other === '') openFrom(route, history);
      else openFrom(route, ticket, { ticket_id: other });
    });

  // The double negation matters for an empty list: a bare 0 would be rendered as text outside a
  // Text element, which React Native doesn't allow.
  return (
    <Page title="Notification">
      {!!pages.items?.length && (
        <PressArea onPress={() => run(readAllNotifications)} style={styles.all}>
          <Text style={styles.link}>Mark all as read</Text>
        </PressArea>
      )}
      <PagedList
        {...pages}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <View style={[styles.row, item.view_user_id === 0 && styles.unread]}>
            <PressArea onPress={() => void read(item)} style={styles.entry}>
              <Picture
                source={item.image}
                placeholder={ImageAssets.dummyProfile}
                style={styles.picture}
              />
              <View style={styles.texts}>
                <Text numberOfLines={linesOf(2)} style={CommonStyle.fontMedium14}>
                  {item.subject}
                </Text>
                <Text numberOfLines={linesOf(2)} style={CommonStyle.fontRegular13}>
                  {item.message}
                </Text>
                <Text numberOfLines={linesOf(1)} style={CommonStyle.fontRegular12}>
                  {item.create_date}
                </Text>
              </View>
            </PressArea>
            <PressArea
              once
              label={`Delete ${item.subject}`}
              onPress={() => void deleteNotifications([item.id])}
              style={styles.delete}
            >
              <Icon source={Pictures.delete} size={18} color={Colors.Common_Red} />
            </PressArea>
          </View>
        )}
        emptyText={END}
        emptyPicture={Pictures.notification_empty}
        endText={END}
      />
    </Page>
  );
}

/**
 * The unread ground is used for rows whose view_user_id is 0. The picture's radius is half of its
 * 50 by 50 size, which makes it a circle.
 */
const styles = StyleSheet.create({
  all: { minHeight: 44, alignSelf: 'flex-end', justifyContent: 'center', paddingHorizontal: 14 },
  link: { ...CommonStyle.fontMedium13, color: Colors.Common_Red },
  row: { flexDirection: 'row', alignItems: 'center' },
  unread: { backgroundColor: Colors.PartitionLineGreyColor },
  entry: { flex: 1, flexDirection: 'row', gap: moderateScale(12), padding: moderateScale(12) },
  picture: { width: 50, height: 50, borderRadius: 25 },
  texts: { flex: 1, gap: moderateScale(2) },
  delete: { padding: moderateScale(13) },
});
