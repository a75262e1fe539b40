import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { PagedList } from '@/components/list/PagedList';
import { Page } from '@/components/page/Page';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import { ManageData } from '@/core/connection/ManageData';
import { useLoad } from '@/core/hooks/useLoad';
import { connectionEntry, type ConnectionEntry } from '@/core/records/matrimony';
import { list, type Shape } from '@/core/records/shape';

import { ConnectionRow } from './components/ConnectionRow';
import { MatchTabs } from './components/MatchTabs';
import { matches } from './matches';
import { useSteps } from './useSteps';

/**
 * Reads one of the lists. Its rows don't contain the state of the connection, which is the same for the whole
 * list. `isOwnDoing` means that the member has sent the requests.
 */
const people = (connected: string, isOwnDoing = false): Shape<ConnectionEntry[]> => ({
  read: (given) =>
    list(connectionEntry)
      .read(given)
      ?.map((person) => ({
        ...person,
        connected,
        action_id: isOwnDoing ? ManageData.LoginUserID : person.user_id,
      })),
  empty: [],
});

const tabs = [
  {
    title: 'Received',
    connected: '0',
    question: { path: ApiList.GET_MATRI_CONNECTION_REQUESTS, reads: people('0') },
  },
  {
    title: 'Accepted',
    connected: '1',
    question: { path: ApiList.GET_MATRI_ACCEPTED_CONNECTIONS, reads: people('1') },
  },
  {
    title: 'Sent',
    connected: '0',
    question: { path: ApiList.SENT_MATRI_CONNECTION_REQUESTS, reads: people('0', true) },
  },
];

/** The requests that the member has received or sent, and the accepted ones. */
export function MatrimonyRequests() {
  const [tab, showTab] = useState(tabs[0]);
  const { data, failed, refreshing, reload } = useLoad(
    { ...tab.question, urlencoded: true },
    { kind: matches, onFocus: true },
  );
  const { busy, take } = useSteps(reload);
  // A request leaves the list as soon as it is answered, be it here or on the profile page.
  const rows = data && data.filter(({ connected }) => connected === tab.connected);

  return (
    <Page title="Requests" busy={busy}>
      <View style={styles.tabs}>
        <MatchTabs tabs={tabs} current={tab} onChange={showTab} />
      </View>
      <PagedList
        items={rows}
        failed={failed}
        refreshing={refreshing}
        refresh={reload}
        keyExtractor={({ user_id }) => String(user_id)}
        renderItem={({ item }) => (
          <ConnectionRow person={item} onStep={(step) => take(step, item)} />
        )}
        ListHeaderComponent={
          rows ? (
            <Text role="heading" style={[CommonStyle.fontMedium15Grey, styles.count]}>
              All request ({rows.length})
            </Text>
          ) : undefined
        }
        emptyText="No Pending Request."
        emptyPicture={ImageAssets.pendingRequests}
        contentContainerStyle={styles.list}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  tabs: { ...CommonStyle.thinParitionLine, paddingBottom: moderateScale(10) },
  count: { paddingVertical: moderateScale(10) },
  list: { paddingHorizontal: moderateScale(15) },
});
