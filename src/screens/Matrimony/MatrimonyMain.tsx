/*
 * Loads the member's own profile, the dashboard and the matches, and shows them as one scrolling
 * list. The own row, the dashboard sections and the tabs form the list header, and the matches are
 * the rows below it. Connecting from a section or from a row goes through the same `take`, which
 * is given a reload of the dashboard and the matches. A member without a profile gets a blurred
 * picture and a prompt in place of the list. When the matches move to another page, a hook uses
 * the measured header to bring the tabs back to the top.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { FlatList, type LayoutChangeEvent, StyleSheet, View } from 'react-native';

import { PullToRefresh } from '@/components/list/PullToRefresh';
import { Dialog } from '@/components/overlay/Dialog';
import { MainModuleHeader } from '@/components/page/MainModuleHeader';
import { Page } from '@/components/page/Page';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { Loaded } from '@/components/status/Loaded';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { useOwnId } from '@/core/hooks/useOwnId';
import { useStored } from '@/core/hooks/useStored';
import type { MatchEntry, MatrimonyProfile, Standing } from '@/core/records/matrimony';
import { open } from '@/navigation/open';

import { MatchRow } from './components/MatchRow';
import { MatchSections } from './components/MatchSections';
import { MatchTabs } from './components/MatchTabs';
import { OwnRow } from './components/OwnRow';
import { getMatriProfileDetails, getMatrimonyDashboard, isProfile } from './data';
import { isApproved } from './matches';
import { matchTabs, useMatches } from './useMatches';
import { useSteps } from './useSteps';

/** The home of matrimony: the member's own profile and their matches. */
export function MatrimonyMain() {
  const ownId = useOwnId() ?? '';
  const own = useStored(getMatriProfileDetails, ownId);
  const home = useStored(getMatrimonyDashboard);
  const matches = useMatches();
  const { listRef, onHeader, onTabs } = useFirstRow(matches.page, matches.items);
  // The own profile isn't part of this reload, because connecting with somebody changes the
  // dashboard and the matches only.
  const { busy, take } = useSteps(() => Promise.all([home.reload(), matches.reload()]));
  // A null value means that there is no answer yet, or that loading failed. Only an answer that
  // isn't a profile counts as having none, so the prompt doesn't flash up while the profile is
  // loading.
  const hasNone = own.value !== null && !isProfile(own.value);
  // The matches are only shown once everything above them is loaded. Otherwise they would jump down.
  const isOpening = [own, home].some(({ value, failed }) => value === null && !failed);
  // Null and an empty list differ here: `Loaded` gets null while the page is opening, but an empty
  // list once there really are no matches. A failed profile or dashboard ends the opening too, so
  // it can't hold back the matches.
  const items = isOpening ? null : matches.items;

  const connect = (match: Standing) => take('connect', match);
  // Pulling down reloads what stands above the matches. The retry of the empty list adds the
  // matches itself, since they may be the part that failed.
  const refresh = () => Promise.all([home.reload(), own.reload()]);

  // `hasNone` is checked twice: once to swap the list for the picture, and once to lay the prompt
  // over it. The list isn't mounted in that case, so `listRef` is empty then.
  return (
    <Page
      busy={busy}
      header={
        <MainModuleHeader
          title="Matrimony"
          onPress={() => open('More')}
          icons={headerIcons(own.value)}
        />
      }
    >
      {hasNone ? (
        <Picture source={ImageAssets.MatriBlurDashboard} style={StyleSheet.absoluteFill} />
      ) : (
        <FlatList
          ref={listRef}
          data={items ?? []}
          keyExtractor={({ user_id }) => String(user_id)}
          renderItem={({ item }) => (
            <MatchRow
              match={item}
              onPress={() => open('MatrimonyProfilelDetail', { id: item.user_id })}
              onConnect={() => connect(item)}
            />
          )}
          ListHeaderComponent={
            isOpening ? undefined : (
              <View onLayout={onHeader}>
                {isProfile(own.value) && <OwnRow own={own.value} />}
                <MatchSections {...home.value} onConnect={connect} />
                <View onLayout={onTabs}>
                  <MatchTabs tabs={matchTabs} current={matches.tab} onChange={matches.showTab} />
                </View>
              </View>
            )
          }
          ListEmptyComponent={
            <Loaded
              value={items}
              failed={matches.failed}
              onRetry={() => Promise.all([refresh(), matches.reload()])}
              emptyText="No Data Found"
              emptyPicture={ImageAssets.MatriNoData}
            >
              {() => null}
            </Loaded>
          }
          onEndReached={matches.showNextPage}
          onEndReachedThreshold={0.1}
          refreshControl={
            <PullToRefresh
              enabled={!isOpening}
              refreshing={home.refreshing || own.refreshing}
              onRefresh={refresh}
            />
          }
          contentContainerStyle={styles.list}
        />
      )}
      {hasNone && <CreateProfilePrompt />}
    </Page>
  );
}

/**
 * Requests and chats need an approved profile. Their icons are hidden while the profile waits for approval.
 */
function headerIcons(own: Partial<MatrimonyProfile> | null) {
  // The check runs when the icon is pressed, not when it is drawn. If `isApproved` returns false,
  // the press opens nothing.
  const whenApproved = (way: () => void) => () => isApproved(own) && way();
  const search = {
    picture: ImageAssets.search,
    label: 'Search matches',
    onPress: () => open('MatrimonyViewAll', { viewType: 0 }),
  };
  // Only the value '0' hides the two icons. While the profile is null, or when the answer has no
  // `is_approved`, all three are returned and the check on press decides.
  if (own?.is_approved === '0') return [search];
  return [
    {
      picture: ImageAssets.chatIcon,
      label: 'Chats',
      onPress: whenApproved(() => open('ChatMain')),
    },
    {
      picture: ImageAssets.MatriConnections,
      label: 'Connection requests',
      onPress: whenApproved(() => open('MatrimonyRequests')),
    },
    search,
  ];
}

/**
 * Scrolls back to the first match when a new page of matches has replaced the previous one. `onHeader` and
 * `onTabs` measure the part of the list above the matches.
 */
function useFirstRow(page: number, items: MatchEntry[] | null) {
  const listRef = useRef<FlatList<MatchEntry>>(null);
  // Kept in a ref, as a new measurement must not render the page again. The latest heights are
  // simply read when a scroll is due.
  const heights = useRef({ header: 0, tabs: 0 });
  const shown = useRef(page);
  useEffect(() => {
    // The first run and a reload of the same page stop here, so the member keeps their place in
    // the list. The page is noted before scrolling, so that later changes to its rows don't scroll
    // again.
    if (page === shown.current) return;
    shown.current = page;
    const { header, tabs } = heights.current;
    // The tabs are the last part of the header, so the difference is where they begin. With a
    // header of 620 and tabs of 50, the list scrolls to 570: the tabs are at the top edge and the
    // first match is right below them.
    listRef.current?.scrollToOffset({ offset: header - tabs, animated: false });
    // `page` changes before its rows arrive.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [items]);

  const note = (part: 'header' | 'tabs') => (event: LayoutChangeEvent) => {
    heights.current[part] = event.nativeEvent.layout.height;
  };
  return { listRef, onHeader: note('header'), onTabs: note('tabs') };
}

const promptText = [
  'To access and explore potential matches, kindly create your matrimony profile below.',
  'Your profile will undergo a brief approval process to ensure authenticity and adherence to our community guidelines.',
  'During this pending approval period, you will be able to browse other user profiles, gaining insights into potential matches. However, connection requests (sending or receiving) will be temporarily disabled until your profile is approved.',
].join('\n\n');

/** Asks members without a profile to create one. It can't be closed without choosing a button. */
function CreateProfilePrompt() {
  // This screen can stay mounted beneath the one that a button opens. Without this check the
  // dialog could remain over the steps for creating a profile. It shows again if the member
  // returns and still has no profile.
  const isInFront = useIsFocused();
  if (!isInFront) return null;
  return (
    <Dialog
      title="Create Matrimony Profile"
      text={promptText}
      confirmText="Create Profile"
      onConfirm={() => open('Step1_GetStarted')}
      onCancel={() => open('More')}
      onClose={() => undefined}
    />
  );
}

/**
 * `flexGrow` lets the content fill the screen when there are few or no rows, so the empty state
 * has the full height to use.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingBottom: moderateScale(20) },
});
