/*
 * Builds the top of the home page from the dashboard's lists: two strips of cards and then the
 * banners. Each part disappears when its list is empty, title included. A press on a card opens
 * that profile and a title opens the full list, both by navigation from here. Asking for a
 * connection is handed up through `onConnect` together with the match.
 */
import { StyleSheet, View } from 'react-native';

import { CommonFlatlist } from '@/components/list/CommonFlatlist';
import { TitleWithViewMoreOption } from '@/components/page/TitleWithViewMoreOption';
import { Picture } from '@/components/picture/Picture';
import { moderateScale, width } from '@/components/theme/ScreenSizing';
import type { MatchEntry, MatrimonyDashboard } from '@/core/records/matrimony';
import { open } from '@/navigation/open';

import { MatchCard } from './MatchCard';

/**
 * The lists are optional, so the component can be drawn before the dashboard has loaded. A missing
 * list falls back to an empty one, but the defaults don't apply to null.
 */
interface MatchSectionsProps extends Partial<MatrimonyDashboard> {
  onConnect: (match: MatchEntry) => void;
}

/** The top of the home page: featured profiles, new matches and banners. */
export function MatchSections({
  featured = [],
  newMatches = [],
  banner = [],
  onConnect,
}: MatchSectionsProps) {
  return (
    <>
      <MatchStrip title="Featured Profile" viewType={5} matches={featured} onConnect={onConnect} />
      <MatchStrip title="New Matches" viewType={1} matches={newMatches} onConnect={onConnect} />
      {banner.length > 0 && (
        <View style={styles.banners}>
          <CommonFlatlist
            data={banner}
            keyExtractor={({ filename }) => filename}
            renderItem={({ item }) => (
              <Picture source={`drive/banner/${item.filename}`} style={styles.banner} />
            )}
          />
        </View>
      )}
    </>
  );
}

interface MatchStripProps {
  title: string;
  /** The code with which `MatrimonyViewAll` shows all matches of this strip. */
  viewType: number;
  /**
   * The user id is the React key in the strip, so nobody may appear twice in one list. The same
   * person may be in both strips.
   */
  matches: MatchEntry[];
  onConnect: (match: MatchEntry) => void;
}

/**
 * The comparison gives false for an empty list, which React skips. A bare `matches.length` would
 * give 0, and React Native fails when a number is drawn outside a `Text`.
 */
const MatchStrip = ({ title, viewType, matches, onConnect }: MatchStripProps) =>
  matches.length > 0 && (
    <>
      <TitleWithViewMoreOption
        title={title}
        onOptionPress={() => open('MatrimonyViewAll', { viewType })}
        containerStyle={styles.title}
      />
      <CommonFlatlist
        data={matches}
        keyExtractor={({ user_id }) => String(user_id)}
        renderItem={({ item }) => (
          <MatchCard
            match={item}
            onPress={() => open('MatrimonyProfilelDetail', { id: item.user_id })}
            onConnect={() => onConnect(item)}
          />
        )}
      />
    </>
  );

/**
 * Four fifths of the screen's width, so the edge of the next banner can be seen. For a screen 390
 * wide, a banner is 312 wide and about 131 high.
 */
const BANNER = width * 0.8;

const styles = StyleSheet.create({
  title: {
    minHeight: 44,
    marginTop: moderateScale(6),
    marginBottom: 0,
    paddingHorizontal: moderateScale(15),
  },
  banners: { marginTop: moderateScale(18) },
  banner: { width: BANNER, height: BANNER * 0.42, borderRadius: moderateScale(10) },
});
