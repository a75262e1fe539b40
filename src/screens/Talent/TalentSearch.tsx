/*
 * Connects the general `FindingPage` with talents: `findTalents` supplies the rows, `media_id`
 * tells them apart, and a tap opens the talent. No search state is kept here.
 */
import { StyleSheet, View } from 'react-native';

import { FindingPage } from '@/components/list/FindingPage';
import { MediaRow } from '@/components/media/MediaRow';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Colors } from '@/components/theme/Colors';
import { moderateScale } from '@/components/theme/ScreenSizing';

import { findTalents, pictureOf, useTalentOpening } from './data';

const HINT = 'Search and Explore your \n favorite testimonials';

/** Searches for talents at each letter that is typed. */
export function TalentSearch() {
  const openTalent = useTalentOpening();
  // `clear` waits for the result of `openTalent`. If the member leaves the screen during the wait
  // for the view, the result is not true and `clear` isn't called.
  return (
    <FindingPage
      light
      headedAtOnce
      find={findTalents}
      idOf={({ media_id }) => media_id}
      hint={HINT}
      emptyText={HINT}
      renderItem={(talent, clear) => (
        <MediaRow
          light
          source={pictureOf(talent)}
          title={talent.title}
          onPress={() => void openTalent(talent).then((isOpened) => isOpened && clear())}
          end={
            <View style={styles.arrow}>
              <Icon source={ImageAssets.rightarrow} size={16} color={Colors.GREY4A4A} />
            </View>
          }
        />
      )}
    />
  );
}

const styles = StyleSheet.create({ arrow: { paddingHorizontal: moderateScale(9) } });
