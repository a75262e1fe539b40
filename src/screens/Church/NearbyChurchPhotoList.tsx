/*
 * Shows the photos passed with the route as a grid of squares in two columns, below a heading that
 * scrolls along. Each address is the base URL followed by the photo's reference, which is encoded
 * so that its characters can't change the query.
 */
import { FlatList, StyleSheet, Text, View } from 'react-native';

import { Header } from '@/components/page/Header';
import { ScreenWrapper } from '@/components/page/ScreenWrapper';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale, width } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import type { ScreenProps } from '@/navigation/routes';

/** The photos of a church. */
export const NearbyChurchPhotoList = ({ route }: ScreenProps<'NearbyChurchPhotoList'>) => (
  <ScreenWrapper>
    <Picture source={ImageAssets.wrapperImg} priority="high" style={StyleSheet.absoluteFill} />
    <View style={[CommonStyle.displayFlex, CommonStyle.statusBarPaddingTop]}>
      <Header title="Nearby church" />
      <FlatList
        data={route.params.photos}
        numColumns={2}
        keyExtractor={(_photo, index) => String(index)}
        renderItem={({ item: { photo_reference }, index }) => (
          <Picture
            label={`Photo ${index + 1} of ${route.params.photos.length}`}
            source={ApiList.GOOGLE_IMAGES_BASE_URL + encodeURIComponent(photo_reference)}
            style={styles.photo}
          />
        )}
        ListHeaderComponent={
          <Text role="heading" style={CommonStyle.fontMedium16White}>
            Gallery
          </Text>
        }
        columnWrapperStyle={styles.row}
        contentContainerStyle={styles.list}
      />
    </View>
  </ScreenWrapper>
);

const GAP = moderateScale(10);
const EDGE = moderateScale(15);
/**
 * Two edges and one gap are taken off before halving, so that a row fills the width exactly. With
 * a width of 390, an edge of 15 and a gap of 10, a side is 175. It is worked out once, when the
 * module loads.
 */
const SIDE = (width - 2 * EDGE - GAP) / 2;

/**
 * The gap in `list` separates the rows, and the one in `row` the two columns.
 */
const styles = StyleSheet.create({
  list: { gap: GAP, paddingHorizontal: EDGE, paddingBottom: EDGE },
  row: { gap: GAP },
  photo: { width: SIDE, height: SIDE, borderRadius: moderateScale(10) },
});
