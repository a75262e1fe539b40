/*
 * Puts together the music start page from three sources: the dashboard, the albums and the liked
 * songs in the store. Only the dashboard part sits inside `Loaded`, so the greeting, the liked
 * songs and the albums don't wait for it. Taps end in one of two places: songs go through `play`
 * to the player, and everything else describes a layer and hands it to `onOpen`.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { PullToRefresh } from '@/components/list/PullToRefresh';
import { Header } from '@/components/page/Header';
import { HeaderIcon } from '@/components/page/HeaderIcon';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { EmptyState } from '@/components/status/EmptyState';
import { Loaded } from '@/components/status/Loaded';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { likedSongs } from '@/core/data/songs';
import { useStored } from '@/core/hooks/useStored';
import { player } from '@/core/music/player';
import type { MusicTrack } from '@/core/records/music';
import { useStore } from '@/core/store/Store';

import { MusicGround } from '../components/MusicGround';
import { useTapLock } from '../components/useTapLock';
import { getAlbumList, getMusicDashboardData } from '../data';
import { albumLayer, type OpenLayer } from '../layers';
import { PLAYER_SPACE } from '../Player/MusicPlayer';
import { LanguageChips } from './LanguageChips';
import { SongBanner } from './SongBanner';
import { SongStrip } from './SongStrip';

/**
 * Names both the opened list and the queue given to the player. The heading of the strip has its
 * own wording.
 */
const LIKED = 'Liked Songs';

/** The first page of the music, with links to all lists. */
export function MusicHome({ onOpen }: { onOpen: OpenLayer }) {
  // Pulling to refresh is enabled only once `value` is there. Until then, `reload` is offered
  // through `Loaded` as the retry.
  const { value, failed, refreshing, reload } = useStored(getMusicDashboardData);
  // The refresh passes the same argument 1, so it renews the albums shown here. A failure isn't
  // read: without albums the strip simply isn't drawn.
  const { value: albums } = useStored(getAlbumList, 1);
  const liked = useStore(likedSongs.rows);
  // Songs and albums share this one lock. The 'View all' buttons, the language chips and the icons
  // call `onOpen` without it.
  const once = useTapLock(5000);

  // The player gets the whole list, and `index` must be a position in that same list. A strip
  // draws only the first 10 songs, but it cuts from the start, so its positions still fit: a tap
  // on the third of 30 songs passes all 30 with index 2. `listType` differs for each row that
  // plays songs.
  const play = (listType: string, title: string, songs: MusicTrack[], index: number) =>
    once(() => player.play({ songs, index, title, listType }));

  // The empty state needs all four dashboard lists to be empty; a single filled one brings back
  // the normal layout, where the banner and the strips leave themselves out if they have no songs.
  // Liked songs and albums don't count here, so they can appear below the empty state. A pull
  // starts all three reloads together.
  return (
    <MusicGround>
      <Header>
        <View role="heading">
          <Picture
            source={Pictures.orvo_logo}
            label="Orvo Music"
            fit="contain"
            style={styles.logo}
          />
        </View>
        <HeaderIcon
          picture={ImageAssets.search}
          label="Search"
          onPress={() => onOpen({ kind: 'search' })}
        />
      </Header>
      <ScrollView
        refreshControl={
          <PullToRefresh
            enabled={value !== null}
            refreshing={refreshing}
            onRefresh={() => void Promise.all([reload(), getAlbumList(1), likedSongs.renew()])}
          />
        }
        contentContainerStyle={styles.page}
      >
        <Greeting onOpen={onOpen} />
        <Loaded dark value={value} failed={failed} onRetry={reload}>
          {({ banner, language, latest_release: latest, trending_of_week: trending, ...home }) =>
            [banner, language, latest, trending].every((list) => list.length === 0) ? (
              <EmptyState dark text="No Songs added" picture={Pictures.no_songs} />
            ) : (
              <>
                <SongBanner
                  songs={banner}
                  onPlay={(index) => play('currentdata', home.component1, banner, index)}
                />
                <LanguageChips
                  languages={language}
                  onPress={(name) =>
                    onOpen({ kind: 'songs', list: 'LanguageSongList', id: name, title: name })
                  }
                />
                <SongStrip
                  title={home.component1}
                  more="View all"
                  onMore={() =>
                    onOpen({ kind: 'songs', list: 'LatestViewAll', title: home.component1 })
                  }
                  items={latest}
                  onPress={(_song, index) => play('Latest', home.component1, latest, index)}
                />
                <SongStrip
                  title={home.component2}
                  more="View all"
                  onMore={() =>
                    onOpen({ kind: 'songs', list: 'TrendingViewAll', title: home.component2 })
                  }
                  items={trending}
                  onPress={(_song, index) => play('Trending', home.component2, trending, index)}
                />
              </>
            )
          }
        </Loaded>
        <SongStrip
          title="Your Liked Songs"
          more="View All"
          onMore={() => onOpen({ kind: 'songs', list: 'YouLikeViewAll', title: LIKED })}
          items={liked}
          onPress={(_song, index) => play('YouLike', LIKED, liked ?? [], index)}
        />
        <SongStrip
          title="Albums"
          more="View All"
          onMore={() => onOpen({ kind: 'albums' })}
          items={albums?.data}
          onPress={(album) => once(() => onOpen(albumLayer(album)))}
        />
      </ScrollView>
    </MusicGround>
  );
}

/**
 * It stands outside `Loaded`, so the library and the recently played songs can still be opened
 * when the dashboard is missing or has failed to load.
 */
const Greeting = ({ onOpen }: { onOpen: OpenLayer }) => (
  <View style={styles.greeting}>
    <View style={styles.texts}>
      <Text style={CommonStyle.fontMedium22White}>Praise the Lord,</Text>
      <Text style={styles.invitation}>Enrich your soul with the best gospel songs!</Text>
    </View>
    <HeaderIcon
      picture={Pictures.your_library}
      label="Your Library"
      onPress={() => onOpen({ kind: 'library' })}
    />
    <HeaderIcon
      picture={ImageAssets.clockWithoutBg}
      label="Recently Played"
      onPress={() => onOpen({ kind: 'songs', list: 'RecentList', title: 'Recently Played' })}
    />
  </View>
);

/**
 * `flexGrow` lets short content, such as the empty state, fill the height of the screen. The
 * bottom padding reserves `PLAYER_SPACE` after the last strip.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: PLAYER_SPACE },
  logo: { width: 100, height: 34 },
  greeting: {
    ...inRow(6),
    paddingHorizontal: moderateScale(15),
    paddingBottom: moderateScale(14),
  },
  texts: { flex: 1, gap: moderateScale(2) },
  invitation: { ...CommonStyle.fontRegular14White, color: Colors.GREYCCCC },
});
