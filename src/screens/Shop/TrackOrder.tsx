/*
 * Lays out a fixed page from constants: two pictures, a few texts, a row of tiles and a strip of
 * cards. It takes no props, holds no state and makes no request. The tiles, the card and the
 * styles are declared below the component, which works because its body runs only on render, after
 * the whole module has been evaluated.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { CommonFlatlist } from '@/components/list/CommonFlatlist';
import { BackArrowHeader } from '@/components/page/BackArrowHeader';
import { ScreenWrapper } from '@/components/page/ScreenWrapper';
import { SectionTitle } from '@/components/page/SectionTitle';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale, StatusBarHeight, width } from '@/components/theme/ScreenSizing';

/** A sample page of how an order will be tracked. It shows no real order, and its buttons do nothing. */
export const TrackOrder = () => (
  <ScreenWrapper>
    <View style={styles.white}>
      <BackArrowHeader theme="white" title="Track Order" />
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.section}>
          <Text style={CommonStyle.fontMedium16Grey}>Arriving on Sunday</Text>
          <View style={styles.row}>
            <Picture source={ImageAssets.dummyProfile1} style={styles.picture} />
            <Picture source={ImageAssets.dummyProfile1} style={styles.picture} />
          </View>
        </View>
        <View style={styles.section}>
          <Text style={CommonStyle.fontMedium16Grey}>Delivery by Wall Print</Text>
          <Text style={CommonStyle.fontRegular14Grey}>Tracking ID : 4058812207</Text>
        </View>
        <View style={styles.section}>
          <Text style={CommonStyle.fontMedium16Grey}>Shipping Address</Text>
          <Text style={CommonStyle.fontRegular14Grey}>
            Mira Holt{'\n'}3 Harbour Steps, Saltmere
          </Text>
        </View>
        <View style={[styles.section, styles.row]}>
          {tiles.map(({ label, picture }) => (
            <View key={label} style={styles.tile}>
              <Icon source={picture} size={24} color={Colors.Common_Red} />
              <Text style={styles.label}>{label}</Text>
            </View>
          ))}
        </View>
        <SectionTitle title="More like this" />
        <CommonFlatlist data={[1, 2, 3, 4]} keyExtractor={String} renderItem={BookListingComp} />
      </ScrollView>
    </View>
  </ScreenWrapper>
);

/**
 * Shown in this order. The label doubles as the React key, so two tiles must not share one, while
 * a picture may repeat, as in the last two.
 */
const tiles = [
  { label: 'share', picture: ImageAssets.quizShare },
  { label: 'Return Order', picture: ImageAssets.deliveryBox },
  { label: 'Buy again', picture: ImageAssets.Order },
  { label: 'Cancel Order', picture: ImageAssets.Order },
];

/**
 * Takes no notice of the item that the list passes in, so the numbers 1 to 4 only set how many
 * equal cards appear and supply the keys '1' to '4'. The cover is a plain coloured box.
 */
const BookListingComp = () => (
  <View style={styles.card}>
    <View style={styles.cover} />
    <Text style={CommonStyle.fontMedium12Grey}>Vellora</Text>
    <Text style={styles.label}>A book from our store</Text>
  </View>
);

/**
 * On a screen 380 points wide a tile is 100 wide. Four tiles need 400 without their gaps, so the
 * fourth wraps to a second row. Must stand above the styles, which read it while the module loads.
 */
const TILE = width / 3.8;

/**
 * The status bar's height is padding inside the white view, not a margin, so the white also fills
 * the strip behind the bar. At 380 points the pictures are about 127 high and the covers about
 * 141.
 */
const styles = StyleSheet.create({
  white: { flex: 1, paddingTop: StatusBarHeight, backgroundColor: Colors.Common_White },
  page: { paddingBottom: moderateScale(30) },
  section: { ...CommonStyle.sectionView, gap: moderateScale(8) },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: moderateScale(12) },
  picture: { width: TILE, height: width / 3, borderRadius: moderateScale(8) },
  tile: {
    width: TILE,
    alignItems: 'center',
    gap: moderateScale(8),
    padding: moderateScale(12),
    borderRadius: moderateScale(8),
    backgroundColor: Colors.Light_Gray,
  },
  label: { ...CommonStyle.fontRegular12Grey, textAlign: 'center' },
  card: { width: TILE, alignItems: 'center', gap: moderateScale(4) },
  cover: {
    width: TILE,
    height: width / 2.7,
    borderRadius: moderateScale(10),
    backgroundColor: Colors.LineGreyColor,
  },
});
