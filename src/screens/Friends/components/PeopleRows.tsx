/*
 * Draws people as AddFriend rows in a PagedList that the caller feeds with items and paging.
 * Adding someone goes straight to actOnPerson, while opening a row is also reported to the caller
 * through onOpen.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import { PagedList } from '@/components/list/PagedList';
import { Pictures } from '@/components/picture/ImageAssets';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { FriendSummary } from '@/core/records/people';
import { openProfile } from '@/navigation/openProfile';
import { actOnPerson } from '@/shared/people/actOnPerson';

import { AddFriend } from './AddFriend';

/**
 * The list's props pass through, but those set after the spread win, so a caller can't change the
 * key, the header or the empty text. The refresh function is passed on only after a failed load.
 */
interface PeopleRowsProps extends Omit<
  ComponentProps<typeof PagedList<FriendSummary>>,
  'renderItem'
> {
  /**
   * Comes before the heading and doesn't depend on the items, whereas the heading needs at least
   * one person.
   */
  above?: ReactNode;
  /** Called after the profile of a person was opened. */
  onOpen: (person: FriendSummary) => void;
}

/** A list of people whom the member may know, with buttons to ask them to be friends. */
export const PeopleRows = ({ above, onOpen, ...list }: PeopleRowsProps) => (
  <PagedList
    {...list}
    refresh={list.failed ? list.refresh : undefined}
    keyExtractor={({ user_id }) => String(user_id)}
    ListHeaderComponent={
      <>
        {above}
        {!!list.items?.length && (
          <Text role="heading" style={[CommonStyle.fontMedium15Grey, styles.title]}>
            People you may know
          </Text>
        )}
      </>
    }
    renderItem={({ item }) => (
      <AddFriend
        person={item}
        showAddBtn={item.privacy === 1}
        onAddFriend={() =>
          void actOnPerson(item, 'ask', `Friend Requset Send To ${item.full_name}`)
        }
        onPressRow={() => {
          // Passing onPressRow replaces the row's default press, so the profile has to be opened
          // here before the caller is told.
          openProfile(item);
          onOpen(item);
        }}
      />
    )}
    emptyPicture={Pictures.no_friends_data}
    emptyText="No friends to show"
    moreSign="small"
    endText="No more data."
    endAfter={10}
    onEndReachedThreshold={0.2}
    contentContainerStyle={styles.list}
  />
);

const styles = StyleSheet.create({
  list: { paddingHorizontal: moderateScale(18), paddingVertical: moderateScale(6) },
  title: { paddingVertical: moderateScale(10) },
});
