import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale } from '@/components/theme/ScreenSizing';

import { Cover } from './Cover';

interface MusicRowProps {
  image: string;
  title: string;
  /** Shown below the title. */
  detail?: string;
  /** Makes the picture round, for a person. */
  round?: boolean;
  /** Marks the player's current song. */
  isCurrent?: boolean;
  /** Without it, only the buttons on the right can be pressed. */
  onPress?: () => void;
  /** Adds a button with three dots, for a menu. */
  onOptions?: () => void;
  /** Shown on the right, before the three dots. */
  children?: ReactNode;
}

/** A song, album, playlist or artist in a list. */
export function MusicRow({
  image,
  title,
  detail,
  round,
  isCurrent = false,
  onPress,
  onOptions,
  children,
}: MusicRowProps) {
  const Row = onPress ? PressArea : View;
  return (
    <View style={styles.row}>
      <Row {...(onPress && { onPress })} aria-current={isCurrent || undefined} style={styles.main}>
        <View>
          <Cover image={image} size={54} round={round} />
          {isCurrent && <Picture source={Pictures.music_current_play} style={styles.plays} />}
        </View>
        <View style={styles.texts}>
          <Text
            numberOfLines={linesOf(2)}
            style={[CommonStyle.fontMedium15White, isCurrent && styles.current]}
          >
            {title}
          </Text>
          {!!detail && (
            <Text numberOfLines={linesOf(1)} style={CommonStyle.fontRegular13Grey9999}>
              {detail}
            </Text>
          )}
        </View>
      </Row>
      {children}
      {onOptions && (
        <PressArea label={`Options for ${title}`} onPress={onOptions} style={styles.options}>
          <Icon source={ImageAssets.threedots} size={20} color={Colors.GREYCCCC} />
        </PressArea>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: moderateScale(5) },
  main: {
    ...inRow(14),
    flex: 1,
    paddingVertical: moderateScale(7),
    paddingLeft: moderateScale(15),
    paddingRight: moderateScale(8),
  },
  plays: { ...StyleSheet.absoluteFill, borderRadius: moderateScale(6), opacity: 0.8 },
  // Keeps names written from right to left next to the cover.
  texts: { flex: 1, alignItems: 'flex-start', gap: moderateScale(3) },
  current: { color: Colors.NEW_RED },
  options: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
