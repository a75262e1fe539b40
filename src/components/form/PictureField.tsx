/*
 * Shows the pictures of a form as a grid of tiles, with dashed placeholder tiles that add a
 * picture while the grid is empty. The list itself belongs to the caller, who passes it in with
 * the functions that change it. The grid is drawn from `places`, which follows that list but can
 * also hold empty spots, so a position in the grid and an index in the list can differ. A press on
 * a tile opens the picture in full screen, and its badge removes it.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { getWidth } from '@/core/text/AppUtils';

import { ProfilePicFullScreen } from '../media/ProfilePicFullScreen';
import { PAGE_MARGIN } from '../page/DarkPage';
import { Icon } from '../picture/Icon';
import { ImageAssets, Pictures } from '../picture/ImageAssets';
import { Picture } from '../picture/Picture';
import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale, width } from '../theme/ScreenSizing';
import { useGaps } from './useGaps';
import type { usePictures } from './usePictures';

/**
 * The list and `remove` come from the same hook, as `remove` is called with an index into exactly
 * this list.
 */
interface PictureFieldProps extends Pick<ReturnType<typeof usePictures>, 'pictures' | 'remove'> {
  /**
   * The result is discarded and not waited for, so `add` has to deal with its own failures.
   */
  add: () => unknown;
  title: string;
  /** Makes the tiles higher than wide, for pictures of people. */
  portrait?: boolean;
  /** The name of a single picture, such as "church photo". */
  name: string;
  /** The field accepts only one picture. */
  single?: boolean;
  /** For a light background instead of the dark picture. */
  light?: boolean;
}

/**
 * The pictures of a form, which the person can add, view and remove. On a dark page it needs a wide
 * `Panel`.
 */
export function PictureField(props: PictureFieldProps) {
  const { title, name, portrait = false, pictures, add, remove } = props;
  // `single` changes only what is offered: one placeholder instead of three, and no link for
  // adding more. Pictures in the list are all drawn in any case, so keeping it to one is up to the
  // caller.
  const { single = false, light = false } = props;
  // The address of the picture in full screen, or undefined while none is open. An address stays
  // right when the indexes shift, which a stored index would not.
  const [shown, show] = useState<string>();
  const { places, leaveGap } = useGaps(pictures);
  return (
    <View role="group" aria-label={title} style={styles.field}>
      <View style={styles.head}>
        <Text
          role="heading"
          style={light ? CommonStyle.fontMedium16Grey : CommonStyle.fontMedium15White}
        >
          {title}
        </Text>
        {!single && (
          <PressArea onPress={() => void add()}>
            <Text style={[CommonStyle.fontRegular14White, styles.link, light && styles.red]}>
              + Add More
            </Text>
          </PressArea>
        )}
      </View>
      {places.length === 0 ? (
        <PressArea
          label={single ? `Add ${name}` : `Add ${name}s`}
          onPress={() => void add()}
          style={styles.tiles}
        >
          {(single ? [1] : [1, 2, 3]).map((place) => (
            <View
              key={place}
              style={[styles.tile, portrait && styles.portrait, styles.empty, light && styles.grey]}
            >
              <Icon
                source={ImageAssets.uploadIcon}
                size={24}
                color={light ? Colors.GREY4A4A : undefined}
              />
            </View>
          ))}
        </PressArea>
      ) : (
        <View style={styles.tiles}>
          {places.map((picture, place) => {
            // An empty spot is drawn as a transparent tile of the same size, so the pictures
            // behind it keep their position in the grid.
            if (!picture) {
              return (
                <View key={place} style={[styles.tile, portrait && styles.portrait, styles.gap]} />
              );
            }
            // Found by identity, so `places` has to hold the same objects as `pictures`. The
            // labels count from this index, so empty spots don't leave holes in the numbers that a
            // screen reader says.
            const index = pictures.indexOf(picture);
            return (
              <View key={`${place} ${picture.uri}`}>
                <PressArea label={`Show ${name} ${index + 1}`} onPress={() => show(picture.uri)}>
                  <Picture
                    source={picture.uri}
                    fit={portrait || light ? 'cover' : 'contain'}
                    style={[styles.tile, portrait && styles.portrait]}
                  />
                </PressArea>
                <PressArea
                  label={`Remove ${name} ${index + 1}`}
                  onPress={() => {
                    // The two calls need different numbers. With A, an empty spot and B in the
                    // grid, B has place 2 but index 1 in the list. `leaveGap` takes the place, and
                    // `remove` the index.
                    leaveGap(place);
                    remove(index);
                  }}
                  style={[styles.badge, light && styles.raised]}
                >
                  <Icon
                    source={Pictures.close_without_border}
                    size={11}
                    color={Colors.Common_Red}
                  />
                </PressArea>
              </View>
            );
          })}
        </View>
      )}
      {shown && (
        <ProfilePicFullScreen islocal imageurl={shown} visiblestatus={() => show(undefined)} />
      )}
    </View>
  );
}

/**
 * The side of a square tile, worked out once on loading. Three of them have to fit between the
 * page margins, or the gap below turns negative. With a width of 390, margins of 15 and tiles of
 * 110, the gap is 30 / 2 - 0.1 = 14.9.
 */
const TILE = getWidth();
/** The gap between three tiles in a row, slightly smaller so that rounding never needs a second row. */
const GAP = (width - 2 * PAGE_MARGIN - 3 * TILE) / 2 - 0.1;

const styles = StyleSheet.create({
  field: { gap: moderateScale(16) },
  // With large texts, title and link need a line each.
  head: { ...CommonStyle.rowSpaceBtwCenter, flexWrap: 'wrap', columnGap: moderateScale(12) },
  link: { textDecorationLine: 'underline' },
  red: { color: Colors.Common_Red },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  tile: {
    width: TILE,
    height: TILE,
    borderRadius: moderateScale(8),
    backgroundColor: Colors.White_Opacity_10,
  },
  portrait: { height: TILE * 1.4 },
  gap: { backgroundColor: 'transparent' },
  empty: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.White_Opacity_68,
    backgroundColor: 'transparent',
  },
  grey: { borderColor: Colors.GREY9898 },
  raised: { boxShadow: `0px 1px 4px ${Colors.Common_BLACK_25}` },
  badge: {
    position: 'absolute',
    // Any further out, the next picture would cover a part of the button.
    top: moderateScale(-1),
    right: moderateScale(-1),
    padding: moderateScale(6),
    borderRadius: moderateScale(12),
    backgroundColor: Colors.Common_White,
  },
});
