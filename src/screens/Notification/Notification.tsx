import { useFocusEffect, useScrollToTop } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { type FlatList, Image, StyleSheet, View } from 'react-native';

import { CommonStyle } from '@/components/CommonStyle';
import { Dialog } from '@/components/Dialog';
import { GradientWrapper } from '@/components/GradientWrapper';
import { Header } from '@/components/Header';
import { Pictures } from '@/components/ImageAssets';
import { PagedList } from '@/components/PagedList';
import { PressArea } from '@/components/PressArea';
import { ScreenWrapper } from '@/components/ScreenWrapper';
import { moderateScale } from '@/components/ScreenSizing';
import type { NotificationEntry } from '@/core/data/records';
import { useStoreDispatch } from '@/core/store/Store';
import { openNotification } from '@/navigation/notificationRoutes';
import { TAB_BAR_SPACE } from '@/navigation/useTabBar';
import { selectionTick } from '@/platform/haptics';

import { NotificationItem } from './components/NotificationItem';
import { readNotification } from './data';
import { type NotificationRow, useNotifications } from './useNotifications';
import { useSelection } from './useSelection';

/** The member's notifications, newest first. */
export function Notification() {
  const dispatch = useStoreDispatch();
  const { rows, renew, deleteOne, deleteSeveral, ...pages } = useNotifications();
  const ids = rows?.map(({ entry }) => entry.id) ?? [];
  const { selecting, chosen, clear, switchOver, toggle } = useSelection(ids);
  const [asking, setAsking] = useState(false);
  const list = useRef<FlatList<NotificationRow>>(null);
  useScrollToTop(list);

  useFocusEffect(
    useCallback(() => {
      clear();
      setAsking(false);
      void renew();
    }, [clear, renew]),
  );

  const press = (entry: NotificationEntry) => {
    if (selecting) return toggle(entry.id);
    openNotification(entry);
    void dispatch(readNotification(entry.id));
  };
  const longPress = () => {
    selectionTick();
    switchOver();
  };
  const deleteChosen = () => {
    setAsking(false);
    void deleteSeveral(chosen);
    clear();
  };

  return (
    <ScreenWrapper>
      <GradientWrapper>
        <Header title="Notifications" hideArrow={!selecting} onBack={clear}>
          {selecting && chosen.length > 0 && (
            <PressArea label="Delete the chosen" hitSlop={12} onPress={() => setAsking(true)}>
              <Image source={Pictures.delete_white} style={styles.delete} />
            </PressArea>
          )}
        </Header>
        <View style={CommonStyle.whiteFlex}>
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
                onDelete={() => void deleteOne(entry.id)}
              />
            )}
            emptyPicture={Pictures.notification_empty}
            endText="No more data at the moment"
            endAfter={12}
            spaceBelow={TAB_BAR_SPACE}
          />
        </View>
      </GradientWrapper>
      {asking && (
        <Dialog
          title="Are You Sure ?"
          text="This action cannot be reverted."
          onConfirm={deleteChosen}
          onCancel={() => setAsking(false)}
        />
      )}
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  delete: { width: moderateScale(22), height: moderateScale(22) },
});
