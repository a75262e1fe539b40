import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect, useRef } from 'react';
import { FlatList, type LayoutChangeEvent, StyleSheet, View } from 'react-native';

import { PullToRefresh } from '@/components/list/PullToRefresh';
import { Dialog } from '@/components/overlay/Dialog';
import { MainModuleHeader } from '@/components/page/MainModuleHeader';
import { Page } from '@/components/page/Page';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { Loaded } from '@/components/status/Loaded';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { useStored } from '@/core/hooks/useStored';
import type { MatchEntry, MatrimonyProfile, Standing } from '@/core/records/matrimony';
import { open } from '@/navigation/open';

import { MatchRow } from './components/MatchRow';
import { MatchSections } from './components/MatchSections';
import { MatchTabs } from './components/MatchTabs';
import { OwnRow } from './components/OwnRow';
import { getMatriProfileDetails, getMatrimonyDashboard } from './data';
import { isApproved } from './matches';
import { matchTabs, useMatches } from './useMatches';
import { useOwnId } from './useOwnProfile';
import { useSteps } from './useSteps';

/** Members who look for a husband or a wife, as they suit the own profile. */
export function MatrimonyMain() {
  const ownId = useOwnId() ?? '';
  const own = useStored(getMatriProfileDetails, ownId);
  const home = useStored(getMatrimonyDashboard);
  const matches = useMatches();
  const { listRef, onHeader, onTabs } = useFirstRow(matches.page, matches.items);
  const { busy, take } = useSteps(() => Promise.all([home.reload(), matches.reload()]));
  const hasNone = own.value !== null && own.value.user_id === undefined;

  const connect = (match: Standing) => take('connect', match);
  const refresh = () => Promise.all([home.reload(), own.reload()]);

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
          data={matches.items ?? []}
          keyExtractor={({ user_id }) => String(user_id)}
          renderItem={({ item }) => (
            <MatchRow
              match={item}
              onPress={() => open('MatrimonyProfilelDetail', { id: item.user_id })}
              onConnect={() => connect(item)}
            />
          )}
          ListHeaderComponent={
            <View onLayout={onHeader}>
              {own.value && <OwnRow own={own.value as MatrimonyProfile} />}
              <MatchSections {...home.value} onConnect={connect} />
              <View onLayout={onTabs}>
                <MatchTabs tabs={matchTabs} current={matches.tab} onChange={matches.showTab} />
              </View>
            </View>
          }
          ListEmptyComponent={
            <Loaded
              value={matches.items}
              failed={matches.failed}
              onRetry={matches.reload}
              emptyText="No Data Found"
              emptyPicture={ImageAssets.MatriNoData}
            >
              {() => null}
            </Loaded>
          }
          onEndReached={matches.showNextPage}
          onEndReachedThreshold={0.1}
          refreshControl={
            <PullToRefresh refreshing={home.refreshing || own.refreshing} onRefresh={refresh} />
          }
          contentContainerStyle={styles.list}
        />
      )}
      {hasNone && <CreateProfilePrompt />}
    </Page>
  );
}

/** Connections and chats are for those whose profile is approved; the icons go once it is known to wait. */
function headerIcons(own: Partial<MatrimonyProfile> | null) {
  const whenApproved = (way: () => void) => () => isApproved(own) && way();
  const search = {
    picture: ImageAssets.search,
    label: 'Search matches',
    onPress: () => open('MatrimonyViewAll', { viewType: 0 }),
  };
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

/** Each page takes the place of the last one: it is read from its first row on. */
function useFirstRow(page: number, items: MatchEntry[] | null) {
  const listRef = useRef<FlatList<MatchEntry>>(null);
  const header = useRef(0);
  const tabs = useRef(0);
  const shown = useRef(page);
  useEffect(() => {
    if (page === shown.current) return;
    shown.current = page;
    listRef.current?.scrollToOffset({ offset: header.current - tabs.current, animated: false });
    // The page counts from when its rows are there.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [items]);
  const height =
    (of: RefObject<number>) =>
    ({ nativeEvent }: LayoutChangeEvent) =>
      void (of.current = nativeEvent.layout.height);
  return { listRef, onHeader: height(header), onTabs: height(tabs) };
}

const promptText = [
  'To access and explore potential matches, kindly create your matrimony profile below.',
  'Your profile will undergo a brief approval process to ensure authenticity and adherence to our community guidelines.',
  'During this pending approval period, you will be able to browse other user profiles, gaining insights into potential matches. However, connection requests (sending or receiving) will be temporarily disabled until your profile is approved.',
].join('\n\n');

/** Asks those who have no profile yet to make one; only its two buttons lead on. */
function CreateProfilePrompt() {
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

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingBottom: moderateScale(20) },
});
