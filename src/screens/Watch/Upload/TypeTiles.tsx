/*
 * Shows the kinds of videos as tiles that act as a group of radio buttons. The choice is kept by
 * the caller: a press only reports the code of the tile through `onChange`, and the tile is marked
 * once that code comes back as `value`.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale, textBoxScale } from '@/components/theme/ScreenSizing';

/**
 * The codes are strings, as they are also the keys of `contentTypes` and are compared with `===`.
 * A number 1 would mark no tile.
 */
export const MOVIE = '1';
export const EPISODES = '2';

/** The kinds of videos that can be uploaded, by their codes on the server. */
export const contentTypes = {
  [MOVIE]: { label: 'Movie', img: ImageAssets.movie },
  [EPISODES]: { label: 'Episodes', img: ImageAssets.episode },
};

/**
 * An empty `value` fits no code, so no tile is marked before the first choice.
 */
interface TypeTilesProps {
  value: string;
  onChange: (type: string) => void;
}

export const TypeTiles = ({ value, onChange }: TypeTilesProps) => (
  <View role="radiogroup" aria-label="What would you like to upload?" style={styles.row}>
    {Object.entries(contentTypes).map(([type, { label, img }]) => (
      <PressArea
        key={type}
        role="radio"
        aria-checked={type === value}
        onPress={() => onChange(type)}
        style={[styles.tile, type === value && styles.chosen]}
      >
        <Picture source={img} fit="contain" style={styles.picture} />
        <Text style={CommonStyle.fontMedium14White}>{label}</Text>
      </PressArea>
    ))}
  </View>
);

/**
 * Each tile has a border of the same width, transparent until it is chosen. Without it, a tile
 * would change its size when it is pressed.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: moderateScale(12) },
  tile: {
    flexGrow: 1,
    flexBasis: textBoxScale(100),
    alignItems: 'center',
    gap: moderateScale(8),
    paddingVertical: moderateScale(18),
    borderWidth: 2,
    borderColor: 'transparent',
    borderRadius: moderateScale(10),
    backgroundColor: Colors.White_Opacity_10,
  },
  chosen: { borderColor: Colors.Common_White },
  picture: { width: 48, height: 48 },
});
