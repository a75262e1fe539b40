/*
 * Asks the server for the episodes of a series and lists those that aren't playing. A press on a
 * row goes up through `onPlay`, but the small button at its end calls `download` directly. That
 * call doesn't report back to the row: the progress returns from the parent through `stateOf`, so
 * the parent has to render again when a download moves on.
 */
import { ActivityIndicator, StyleSheet, Text } from 'react-native';

import { MediaRow } from '@/components/media/MediaRow';
import { Glyph } from '@/components/picture/Glyph';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Loaded } from '@/components/status/Loaded';
import { lengthLabel } from '@/components/text/playingTime';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { ApiList } from '@/core/connection/ApiList';
import { useLoad } from '@/core/hooks/useLoad';
import { isSame } from '@/core/records/shape';
import { type WatchContent, watchEpisodes } from '@/core/records/watch';

import { isEpisode, stillOf } from '../data';
import { download, type DownloadState } from '../downloads';
import { ShelfTitle } from './ShelfTitle';

interface EpisodesProps {
  /** The video with which the page was opened. */
  of: WatchContent;
  /**
   * Only filters the list. The request depends on `of`, so a change here doesn't alter what is
   * asked for.
   */
  playing: WatchContent;
  /** The state of an episode's download. */
  stateOf: (episode: WatchContent) => DownloadState;
  onPlay: (episode: WatchContent) => void;
}

/** The other episodes of a series. Shows nothing for a movie. */
export function Episodes({ of, playing, stateOf, onPlay }: EpisodesProps) {
  // Asks by `content_id`, which stands for the whole series, and not by `media_id`, which tells
  // its episodes apart.
  const { data, failed, reload } = useLoad(
    {
      path: ApiList.EPISODE_OTT,
      fields: { content_id: of.content_id },
      reads: watchEpisodes,
      quiet: 'refusals',
    },
    { onFocus: true },
  );
  // This has to stay below `useLoad`, because React needs the same hooks to run on each render.
  if (!isEpisode(of)) return null;
  // The heading is outside `Loaded`, so the title of the series also shows while the list is
  // loading or has failed.
  return (
    <>
      <ShelfTitle>{of.main_title}</ShelfTitle>
      <Loaded
        inline
        dark
        value={data?.episode}
        failed={failed}
        onRetry={reload}
        failedText="The episodes could not be loaded."
      >
        {(episodes) =>
          episodes
            .filter(({ media_id }) => !isSame(media_id, playing.media_id))
            .map((episode) => (
              <EpisodeRow
                key={episode.media_id}
                episode={episode}
                state={stateOf(episode)}
                onPress={() => onPlay(episode)}
              />
            ))
        }
      </Loaded>
    </>
  );
}

interface EpisodeRowProps {
  episode: WatchContent;
  state: DownloadState;
  onPress: () => void;
}

function EpisodeRow({ episode, state, onPress }: EpisodeRowProps) {
  // `Episodes` is a field of the record here, not the component above, and gets another name to
  // keep them apart. If it is truthy, the description has one line instead of two.
  const { episode_title, episode_desc, Episodes: isBrief } = episode;
  const length = lengthLabel(episode.length);
  // `void` can drop the promise, because `download` catches a failure itself and tells the member
  // with a toast.
  return (
    <MediaRow
      source={stillOf(episode)}
      title={episode_title}
      detail={length && `${length} mins`}
      text={episode_desc}
      textLines={isBrief ? 1 : 2}
      onPress={onPress}
      end={
        <SmallDownload {...state} title={episode_title} onPress={() => void download(episode)} />
      }
    />
  );
}

interface SmallDownloadProps extends DownloadState {
  /**
   * Goes only into the label, so that the buttons of different rows can be told apart.
   */
  title: string;
  onPress: () => void;
}

function SmallDownload({ percent, isDone, title, onPress }: SmallDownloadProps) {
  if (percent !== undefined) {
    return (
      <PressArea disabled label={`Downloading: ${title}`} style={styles.button}>
        <ActivityIndicator aria-hidden color={Colors.Common_White} />
        <Text style={CommonStyle.fontRegular11White}>{`${percent} %`}</Text>
      </PressArea>
    );
  }
  // A finished download can still be pressed here. `download` then finds that the member has the
  // video, says so in a toast, and keeps the earlier `isDone`, so the check mark returns.
  return (
    <PressArea
      label={`${isDone ? 'Downloaded' : 'Download'}: ${title}`}
      onPress={onPress}
      style={styles.button}
    >
      {isDone ? (
        <Glyph name="check" size={20} color={Colors.GREY9898} />
      ) : (
        <Icon source={ImageAssets.downloadWhite} size={22} color={Colors.GREYCCCC} />
      )}
    </PressArea>
  );
}

/**
 * The fixed minimum keeps the button at least 48 by 48 around icons of 20 or 22, and when the
 * spinner takes their place.
 */
const styles = StyleSheet.create({
  button: { minWidth: 48, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
});
