import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { outOfReach } from '@/components/overlay/outOfReach';
import { Avatar } from '@/components/picture/Avatar';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { TimeAgo } from '@/components/text/TimeAgo';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { edges } from '@/components/theme/safeArea';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { getTimeSlicewithtimestamp } from '@/core/text/time';

import { isVideo, pictureOf, type ShownFile, type Watchable } from '../stories';
import { StoryBars } from './StoryBars';
import { type FileTime, StoryMedia } from './StoryMedia';

interface StoryPageProps {
  group: Watchable;
  /** The index of the shown file. */
  current: number;
  isShown: boolean;
  paused: boolean;
  round: number;
  onEnd: () => void;
  /** Called when another sound has paused the story. */
  onSilenced: () => void;
  onClose: () => void;
  /** Only for the member's own stories. */
  onDelete?: (file: ShownFile) => void;
}

/** The distance from the top of the screen to the files. The bars and the author are above them. */
export const FILES_TOP = edges.top + moderateScale(26) + 46;

const NOT_BEGUN: FileTime = { seconds: 0, length: 0, playing: false };
const nothing = () => undefined;
const timeAgo = (seconds: string) => getTimeSlicewithtimestamp(Number(seconds) * 1000);

/** The story of one member. It shows one file, and loads the next one. */
export function StoryPage({
  group: { user, files },
  current,
  isShown,
  paused,
  round,
  onEnd,
  onSilenced,
  onClose,
  onDelete,
}: StoryPageProps) {
  const shown = files[current];
  const [told, setTold] = useState({ of: '', time: NOT_BEGUN });
  const nameOf = ({ key }: ShownFile) => `${round} ${key}`;
  const mounted = files.slice(current, current + (isShown ? 2 : 1));

  return (
    <View style={styles.page}>
      <StoryBars
        label={`${user.fullName}: ${current + 1} of ${files.length}`}
        count={files.length}
        current={current}
        time={told.of === nameOf(shown) ? told.time : NOT_BEGUN}
      />
      <View style={styles.header}>
        <Avatar source={pictureOf(user)} size={40} />
        <View style={CommonStyle.displayFlex}>
          <Text numberOfLines={1} style={CommonStyle.fontMedium15White}>
            {user.fullName}
          </Text>
          <Text style={CommonStyle.fontRegular12White}>
            <TimeAgo time={String(shown.timestamp)} phrase={timeAgo} />
          </Text>
        </View>
        {onDelete && (
          <PressArea label="Delete" onPress={() => onDelete(shown)} style={styles.button}>
            <View style={styles.bin}>
              <Icon source={ImageAssets.deleteRed} size={16} />
            </View>
          </PressArea>
        )}
        <PressArea label="Close" onPress={onClose} style={styles.button}>
          <Icon source={ImageAssets.cancel} size={28} />
        </PressArea>
      </View>
      <View style={styles.files}>
        {mounted.map((file) => {
          const isCurrent = file === shown;
          return (
            <View
              key={file.key}
              {...outOfReach(!isCurrent)}
              style={[styles.file, isCurrent && styles.current]}
            >
              <StoryMedia
                file={file}
                label={`${isVideo(file) ? 'Video' : 'Picture'} of ${user.fullName}`}
                plays={isCurrent && isShown && !paused}
                round={round}
                onTime={isCurrent ? (time) => setTold({ of: nameOf(file), time }) : nothing}
                onEnd={isCurrent && isShown ? onEnd : nothing}
                onSilenced={onSilenced}
              />
            </View>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    gap: moderateScale(8),
    paddingTop: edges.top + moderateScale(10),
    paddingBottom: edges.bottom,
  },
  header: {
    ...inRow(10),
    paddingHorizontal: moderateScale(10),
  },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  // Red is hard to see on black.
  bin: { padding: moderateScale(6), borderRadius: 20, backgroundColor: Colors.Common_White },
  // Otherwise a browser would react to a long press on a picture.
  files: { flex: 1, pointerEvents: 'none' },
  file: { ...StyleSheet.absoluteFill, backgroundColor: Colors.Common_BLACK },
  // The next file is drawn below the current one. If it were hidden until then, it would flash when it is
  // shown.
  current: { zIndex: 1 },
});
