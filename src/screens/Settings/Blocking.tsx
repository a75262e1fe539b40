/*
 * Lists the people whom the member has blocked, and lets the member unblock them. The list comes
 * from useLoad, and BlockList shows it and reports each person it has unblocked. That person is
 * then taken out of the loaded data, without asking the server for the whole list again.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Page } from '@/components/page/Page';
import { Pictures } from '@/components/picture/ImageAssets';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import { useLoad } from '@/core/hooks/useLoad';
import { friendSummary } from '@/core/records/people';
import { isSame, list } from '@/core/records/shape';

import { BlockList } from './components/BlockList';
import { SIDE } from './components/SettingsPage';
import { SettingsText } from './components/SettingsText';

/**
 * Defined outside the component, so each render hands useLoad the same object.
 */
const question = { path: ApiList.BLOCK_USER_LIST, reads: list(friendSummary) };

/** The people whom the member has blocked. */
export function Blocking() {
  const { data, failed, reload, changeData } = useLoad(question, { onFocus: true });
  // With 5, 7 and 9 in the list, unblocking 7 leaves 5 and 9. Ids are compared with isSame, as
  // elsewhere in the app, and not with ===.
  return (
    <Page title="Blocking">
      <BlockList
        action="unblock"
        items={data}
        failed={failed}
        refresh={reload}
        onDone={({ user_id }) =>
          changeData((people) => people.filter((person) => !isSame(person.user_id, user_id)))
        }
        ListHeaderComponent={Head}
        emptyPicture={Pictures.no_profile}
        emptyText="You haven't blocked anyone yet."
      />
    </Page>
  );
}

/**
 * Defined at the top level because a component created inside Blocking would be a new type on each
 * render, and React would mount the header anew.
 */
const Head = () => (
  <View style={styles.head}>
    <Text role="heading" style={[CommonStyle.fontMedium16Grey, styles.title]}>
      Blocked people
    </Text>
    <SettingsText>
      When you block someone, they won&apos;t have access to view your posts, invite you to events,
      initiate conversations with you, or send friend requests.
    </SettingsText>
  </View>
);

const styles = StyleSheet.create({
  head: {
    gap: moderateScale(6),
    marginBottom: moderateScale(8),
    borderBottomWidth: 1,
    borderBottomColor: Colors.PartitionLineGreyColor,
  },
  title: { marginHorizontal: SIDE },
});
