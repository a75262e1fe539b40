/*
 * Plays either a downloaded file or a video from the server, depending on the shape of `link`. A
 * downloaded file gets just the player, while `Watching` adds the details, the buttons and the
 * episodes. There the player, the texts and the buttons all follow `content`, which `Episodes`
 * replaces when another episode is chosen.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { PlayerPage } from '@/components/media/PlayerPage';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { edges } from '@/components/theme/safeArea';
import { linesOf, moderateScale } from '@/components/theme/ScreenSizing';
import { showToast } from '@/core/device/toast';
import type { WatchContent } from '@/core/records/watch';
import { open } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';
import { shareText } from '@/platform/files/share';

import { DownloadButton } from './components/DownloadButton';
import { Episodes } from './components/Episodes';
import { isEpisode, isMovie, kindOf, streamOf, titleOf } from './data';
import { download } from './downloads';
import { useDownloads } from './useDownloads';

/** Plays a film, or an episode with the others of its series below it. */
export function WatchVideo({ route }: ScreenProps<'WatchVideo'>) {
  const { link, localName = '' } = route.params;
  // The check also narrows the type: after it, `link` can only be a `WatchContent`.
  if ('myVideos' in link) return <PlayerPage uri={link.myVideos} title={localName} />;
  // The hooks are in a component of their own, because they must not come after a return that
  // happens only sometimes.
  return <Watching link={link} localName={localName} />;
}

/**
 * Keeps two videos apart: `link`, with which the screen was opened, and `content`, which is
 * playing. `Episodes` and `useDownloads` stay tied to `link`, so choosing an episode changes
 * neither of them.
 */
function Watching({ link, localName }: { link: WatchContent; localName: string }) {
  // `link` is just the first value; if the prop changed later, the video would go on.
  const [content, play] = useState(link);
  // The download button and the episodes use the same function, so they agree about the state of a
  // video.
  const stateOf = useDownloads(link);
  const { episode_title, main_title } = content;
  // The player shows the first title that isn't empty. For 'Episode 1' of 'Harvest' that is
  // 'Episode 1', while the text below says 'Episode 1 (Harvest)'. For a film without an episode
  // title it is the main title.
  return (
    <PlayerPage uri={streamOf(content)} title={episode_title || main_title || localName}>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.about}>
          {isEpisode(content) && (
            <Text numberOfLines={linesOf(2)} style={styles.title}>
              {`${episode_title} (${main_title})`}
            </Text>
          )}
          {isMovie(content) && (
            <Text numberOfLines={linesOf(2)} style={styles.title}>
              {main_title}
            </Text>
          )}
          <Text style={CommonStyle.fontRegular14Grey9999}>{kindOf(content)}</Text>
          <DownloadButton {...stateOf(content)} onPress={() => void download(content)} />
          <View style={styles.details}>
            <View style={CommonStyle.displayFlex}>
              <Text style={CommonStyle.fontMedium16White}>{`${kindOf(content)} Details`}</Text>
              <View style={styles.line}>
                <Text
                  numberOfLines={linesOf(2)}
                  style={styles.name}
                >{`${titleOf(content)}...`}</Text>
                <PressArea
                  onPress={() => open('WatchDescription', { content })}
                  style={styles.more}
                >
                  <Text style={styles.moreText}>More</Text>
                </PressArea>
              </View>
            </View>
            <ShareButton address={streamOf(content)} />
          </View>
        </View>
        <Episodes of={link} playing={content} stateOf={stateOf} onPlay={play} />
      </ScrollView>
    </PlayerPage>
  );
}

/**
 * Gets the address of the video that is playing, so after a change of episode the new one is
 * shared.
 */
function ShareButton({ address }: { address: string }) {
  const share = async () => {
    // Only copying needs a message here; for other results nothing is shown.
    if ((await shareText(address)) === 'copied') showToast('Link copied');
  };
  // The press handler doesn't wait for the promise, so a failure has to be caught here, or it
  // would be an unhandled rejection.
  return (
    <PressArea onPress={() => share().catch(console.log)} style={styles.share}>
      <View style={styles.circle}>
        <Icon source={ImageAssets.uploadIcon} size={20} color={Colors.Common_White} />
      </View>
      <Text style={CommonStyle.fontRegular12White}>Share</Text>
    </PressArea>
  );
}

/**
 * `flexShrink` shortens a long name instead of pushing "More" off the line. The radius of 23 is
 * half of 46, which makes the circle round. The bottom padding includes the edge of the screen, so
 * that the last episode can be scrolled clear of it.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: edges.bottom + moderateScale(24) },
  about: { gap: moderateScale(8), padding: moderateScale(15) },
  title: { ...CommonStyle.fontMedium20White, textTransform: 'capitalize' },
  details: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(15) },
  line: { flexDirection: 'row', alignItems: 'center' },
  name: {
    ...CommonStyle.fontRegular14Grey9999,
    flexShrink: 1,
    color: Colors.GREYCCCC,
    textTransform: 'capitalize',
  },
  more: { minHeight: 44, justifyContent: 'center', paddingHorizontal: moderateScale(6) },
  moreText: { ...CommonStyle.fontMedium14White, color: Colors.NEW_RED },
  share: { alignItems: 'center', gap: moderateScale(5) },
  circle: {
    width: 46,
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 23,
    backgroundColor: Colors.White_Opacity_10,
  },
});
