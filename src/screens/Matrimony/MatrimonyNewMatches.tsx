/*
 * Draws a fixed page of matches without loading anything. One vertical list holds large posters,
 * and its header holds a title and a second list of small cards. Both lists run over the same
 * three numbers and show the same name, text and picture for each entry. The connect buttons and
 * the search icon have no press handler here, so only the title's option leads anywhere.
 */
import { FlatList, StyleSheet, Text, View } from 'react-native';

import { CommonFlatlist } from '@/components/list/CommonFlatlist';
import { BackArrowHeader } from '@/components/page/BackArrowHeader';
import { ScreenWrapper } from '@/components/page/ScreenWrapper';
import { TitleWithViewMoreOption } from '@/components/page/TitleWithViewMoreOption';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { Poster } from '@/components/picture/Poster';
import { ButtonComp } from '@/components/press/ButtonComp';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale, StatusBarHeight, width } from '@/components/theme/ScreenSizing';
import { open } from '@/navigation/open';

/**
 * The numbers only set how many entries are drawn and serve as their keys, so they have to be
 * different from each other. `renderItem` ignores them.
 */
const samples = [1, 2, 3];
const NAME = 'Grace Miller';
/**
 * The line breaks split the text into three lines: age, height and origin, then religion, then
 * place.
 */
const ABOUT = '27 Yrs, 5’4”, Indian\nChristian\nKochi, Kerala';

/** A sample page: it shows invented matches only. */
export const MatrimonyNewMatches = () => (
  <ScreenWrapper>
    <View style={styles.page}>
      <BackArrowHeader title="Matches" theme="white">
        <Icon source={ImageAssets.search} size={18} color={Colors.Common_BLACK} />
      </BackArrowHeader>
      <FlatList
        data={samples}
        keyExtractor={String}
        renderItem={() => (
          <View style={styles.sample}>
            <Poster source={ImageAssets.dummyProfile1} style={styles.large}>
              <Text style={CommonStyle.fontMedium18White}>{NAME}</Text>
              <Text style={CommonStyle.fontRegular13White}>{ABOUT}</Text>
            </Poster>
            <ButtonComp title="Connect Now" />
          </View>
        )}
        ListHeaderComponent={
          <>
            <TitleWithViewMoreOption
              title="New matches (30)"
              onOptionPress={() => open('MatrimonyNewMatches')}
              containerStyle={styles.title}
            />
            <CommonFlatlist
              data={samples}
              keyExtractor={String}
              renderItem={() => (
                <View style={styles.card}>
                  <Picture source={ImageAssets.dummyProfile1} style={styles.small} />
                  <Text style={CommonStyle.fontMedium14Grey}>{NAME}</Text>
                  <Text style={CommonStyle.fontRegular12Grey}>{ABOUT}</Text>
                  <ButtonComp title="Connect Now" />
                </View>
              )}
            />
          </>
        }
        contentContainerStyle={styles.list}
      />
    </View>
  </ScreenWrapper>
);

/**
 * The sizes follow the screen width. At a width of 390 a large poster is 330 high, a card is 150
 * wide and its picture is 130 high, so two and a half cards fit side by side and hint that there
 * are more.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: StatusBarHeight, backgroundColor: Colors.Common_White },
  list: { gap: moderateScale(15), paddingVertical: moderateScale(15) },
  title: { minHeight: 44, marginBottom: 0, paddingHorizontal: moderateScale(15) },
  sample: { marginHorizontal: moderateScale(15) },
  large: { height: width - 60, borderRadius: moderateScale(10) },
  card: { width: width / 2.6, gap: moderateScale(4) },
  small: { height: width / 3, borderRadius: moderateScale(10) },
});
