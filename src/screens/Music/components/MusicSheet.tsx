/*
 * Builds the dark sheets of the music pages: `MusicSheet` puts a heading with an optional cover
 * above its children, and `MusicOption` is a row to place among them. Neither keeps state. The
 * parent shows the sheet by mounting it and has to unmount it in `onClose`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { BottomSheet } from '@/components/overlay/BottomSheet';
import { Icon } from '@/components/picture/Icon';
import type { PictureSource } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale } from '@/components/theme/ScreenSizing';

import { Cover } from './Cover';

/**
 * The two optional parts are tested differently: an empty `detail` adds no line, but an empty
 * `image` still gets a `Cover`, because only undefined leaves it out.
 */
interface MusicSheetProps {
  title: string;
  /** A cover beside the title. */
  image?: string;
  /** Shown below the title. */
  detail?: string;
  onClose: () => void;
  children: ReactNode;
}

/** A dark sheet at the lower edge. It is open while it is mounted. */
export const MusicSheet = ({ title, image, detail, onClose, children }: MusicSheetProps) => (
  <BottomSheet label={title} onClose={onClose} style={styles.sheet}>
    <View style={styles.head}>
      {image !== undefined && <Cover image={image} size={72} />}
      <View style={styles.texts}>
        <Text role="heading" numberOfLines={linesOf(2)} style={CommonStyle.fontMedium18White}>
          {title}
        </Text>
        {!!detail && (
          <Text numberOfLines={linesOf(2)} style={CommonStyle.fontRegular14Grey9999}>
            {detail}
          </Text>
        )}
      </View>
    </View>
    {children}
  </BottomSheet>
);

/**
 * Leaving out `isChosen` differs from passing false. Without it the row is a button; with true or
 * false it is a radio button that is checked or not. So options of one group should pass false
 * when they aren't selected.
 */
interface MusicOptionProps {
  /**
   * Without a picture its box keeps the width, so that the titles of all rows line up.
   */
  picture?: PictureSource;
  title: string;
  /** For one of several options: whether it is selected. */
  isChosen?: boolean;
  /** Keeps the colours of the picture. */
  coloured?: boolean;
  /**
   * A press doesn't close the sheet by itself. A caller that wants this has to do it here, as the
   * menu in `SongMenu` does with `thenClose`.
   */
  onPress: () => void;
}

/** A row in a `MusicSheet`: an action, or an option to select. */
export const MusicOption = (props: MusicOptionProps) => {
  const { picture, title, isChosen, coloured = false, onPress } = props;
  // Only a selected option is red; false and undefined both give grey. `coloured` overrides this
  // tint, even for a selected option, but the title still turns red.
  const tint = isChosen ? Colors.NEW_RED : Colors.GREYCCCC;
  return (
    <PressArea
      role={isChosen === undefined ? 'button' : 'radio'}
      aria-checked={isChosen}
      onPress={onPress}
      style={styles.option}
    >
      <View style={styles.picture}>
        {picture !== undefined && (
          <Icon source={picture} size={24} color={coloured ? undefined : tint} />
        )}
      </View>
      <Text style={[CommonStyle.fontRegular16White, isChosen && styles.chosen]}>{title}</Text>
    </PressArea>
  );
};

const styles = StyleSheet.create({
  sheet: { backgroundColor: Colors.TabActivate },
  head: {
    ...inRow(16),
    marginHorizontal: moderateScale(20),
    marginBottom: moderateScale(8),
    paddingBottom: moderateScale(16),
    borderBottomWidth: 1,
    borderBottomColor: Colors.White_Opacity_10,
  },
  texts: { flex: 1, gap: moderateScale(4) },
  option: {
    ...inRow(18),
    minHeight: moderateScale(52),
    paddingHorizontal: moderateScale(24),
    paddingVertical: moderateScale(8),
  },
  picture: { width: moderateScale(24) },
  chosen: { color: Colors.NEW_RED },
});
