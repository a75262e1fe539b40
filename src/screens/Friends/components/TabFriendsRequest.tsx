/*
 * Shows two groups of people from useRequests in one SectionList: requests to answer, and
 * suggestions to ask. Loaded holds the list back until both groups are there, and offers reload
 * after a failure. The section's key decides which kind of row is drawn.
 */
import { SectionList, StyleSheet, Text, View } from 'react-native';

import { PullToRefresh } from '@/components/list/PullToRefresh';
import { Loaded } from '@/components/status/Loaded';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { TAB_BAR_SPACE } from '@/navigation/useTabBar';
import { actOnPerson } from '@/shared/people/actOnPerson';
import { usePreparedProfiles } from '@/shared/people/usePreparedProfiles';

import { useRequests } from '../lists';
import { AddFriend } from './AddFriend';
import { RequestRow } from './RequestRow';

/**
 * These two texts are section keys and visible headings at once. Rows and footers compare against
 * INVITATIONS, so use the constant and keep the two texts different.
 */
const INVITATIONS = 'Invitations';
const SUGGESTIONS = 'Suggested for you';

/** The friend requests, and below them people whom the member could ask. */
export function TabFriendsRequest() {
  const { requests, suggested, failed, refreshing, reload } = useRequests();
  // Both hooks run before the lists have loaded and so may get undefined. They can't move into the
  // function below, because hooks must run in the same order on every render.
  usePreparedProfiles(requests);
  usePreparedProfiles(suggested);

  // An empty array is truthy, so having no requests still counts as loaded. With 0 requests and 3
  // suggestions there is one section and no divider; the suggestions keep their heading even when
  // there are none.
  return (
    <Loaded
      value={requests && suggested && { requests, suggested }}
      failed={failed}
      onRetry={reload}
    >
      {(people) => (
        <SectionList
          sections={[
            ...(people.requests.length > 0 ? [{ key: INVITATIONS, data: people.requests }] : []),
            { key: SUGGESTIONS, data: people.suggested },
          ]}
          keyExtractor={({ user_id }) => String(user_id)}
          renderSectionHeader={({ section: { key } }) => (
            <Text role="heading" style={[CommonStyle.fontMedium15Grey, styles.title]}>
              {key}
            </Text>
          )}
          renderItem={({ item, section: { key } }) =>
            key === INVITATIONS ? (
              <RequestRow person={item} />
            ) : (
              <AddFriend person={item} onAddFriend={() => void actOnPerson(item, 'ask')} />
            )
          }
          renderSectionFooter={({ section: { key } }) =>
            key === INVITATIONS && <View style={styles.divider} />
          }
          refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={() => void reload()} />}
          stickySectionHeadersEnabled={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.list}
        />
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  list: {
    paddingHorizontal: moderateScale(18),
    paddingTop: moderateScale(6),
    paddingBottom: TAB_BAR_SPACE,
  },
  title: { paddingVertical: moderateScale(10) },
  divider: { height: 1, marginBottom: moderateScale(6), backgroundColor: Colors.LineGreyColor },
});
