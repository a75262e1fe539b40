/*
 * Lists earlier searches, each with one button that repeats it and another that removes it. The
 * component stores nothing: both presses hand the search to the parent, and a row disappears only
 * when the parent passes a list without it.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { RecentSearch } from '@/core/hooks/useRecentSearches';

import { Avatar } from '../picture/Avatar';
import { Icon } from '../picture/Icon';
import { Pictures } from '../picture/ImageAssets';
import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';
import { CommonStyle, inRow } from '../theme/CommonStyle';
import { linesOf, moderateScale } from '../theme/ScreenSizing';

interface RecentSearchesProps {
  /**
   * Shown in the given order. The titles must differ, as they are the keys of the rows.
   */
  searches: RecentSearch[];
  onSearch: (search: RecentSearch) => void;
  onForget: (search: RecentSearch) => void;
}

/** The member's latest searches. A press repeats one of them. */
export function RecentSearches({ searches, onSearch, onForget }: RecentSearchesProps) {
  // Without searches, this text replaces the whole block, including the heading.
  if (searches.length === 0) {
    return <Text style={[CommonStyle.fontRegular13Grey7070, styles.none]}>No Recent Searches</Text>;
  }
  // The two buttons of a row are neighbours and not nested, so forgetting a search doesn't also
  // repeat it. A search without an image gets a clock of the same size, which keeps the titles
  // aligned.
  return (
    <View style={styles.block}>
      <Text role="heading" style={[CommonStyle.fontMedium15Grey, styles.title]}>
        Recent Searches
      </Text>
      {searches.map((search) => (
        <View key={search.title} style={styles.row}>
          <PressArea onPress={() => onSearch(search)} style={styles.search}>
            {search.image ? (
              <Avatar source={search.image} size={23} />
            ) : (
              <Icon source={Pictures.clock_white} size={23} color={Colors.GREY8080} />
            )}
            <Text numberOfLines={linesOf(2)} style={[CommonStyle.fontRegular14Grey, styles.text]}>
              {search.title}
            </Text>
          </PressArea>
          <PressArea
            once
            label={`Forget ${search.title}`}
            onPress={() => onForget(search)}
            style={styles.forget}
          >
            <Icon source={Pictures.close_without_border} size={14} color={Colors.GREY8080} />
          </PressArea>
        </View>
      ))}
    </View>
  );
}

/**
 * The forget button is 44 wide around an icon of 14, which leaves (44 - 14) / 2 = 15 empty on each
 * side. The margin of -12 moves it outwards, so the icon ends 3 from the edge of the row while the
 * area to press stays large.
 */
const styles = StyleSheet.create({
  none: { paddingVertical: moderateScale(14) },
  block: { paddingBottom: moderateScale(8) },
  title: { paddingVertical: moderateScale(10) },
  row: { flexDirection: 'row', alignItems: 'center' },
  search: {
    flex: 1,
    minHeight: 44,
    ...inRow(12),
  },
  text: { flex: 1 },
  forget: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: -12,
  },
});
