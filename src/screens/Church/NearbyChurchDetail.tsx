/*
 * Shows a church in two stages. The name and the distance come with the route and appear at once,
 * while the address, the map point and the further facts wait for the lookup. If the lookup fails,
 * the map goes away and `Loaded` offers to try again, but the head with the directions stays
 * usable.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { PlaceMap } from '@/components/media/PlaceMap';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Loaded } from '@/components/status/Loaded';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale } from '@/components/theme/ScreenSizing';
import { detailsOf, openMapPage, pointOf } from '@/core/data/places';
import { useLookup } from '@/core/hooks/useLookup';
import type { ScreenProps } from '@/navigation/routes';

import { ChurchDetails } from './components/ChurchDetails';
import { ChurchPage } from './components/ChurchPage';

/** A church: its place on the map, its services and its reviews. */
export function NearbyChurchDetail({ route }: ScreenProps<'NearbyChurchDetail'>) {
  // The distance is taken over from the screen before and isn't measured again. It is rounded to
  // one decimal here, so 1.5606 reads "1.6 Km".
  const { data, distance } = route.params;
  // Without a `place_id` there is nothing to look up by. The lookup then gets null, and neither
  // the map nor the details are rendered.
  const hasDetails = data.place_id !== '';
  // `details` is empty until the lookup succeeds. Directions fall back to `data` for that time, so
  // the button has a point to open from the start.
  const { found: details, failed, reload } = useLookup(hasDetails ? data : null, detailsOf);
  return (
    <ChurchPage address={details?.vicinity}>
      <ScrollView>
        {hasDetails && !failed && (
          <PlaceMap point={details && pointOf(details)} marker={<ChurchMarker />} />
        )}
        <View style={styles.head}>
          <View style={styles.names}>
            <Text role="heading" numberOfLines={linesOf(2)} style={CommonStyle.fontMedium18Grey}>
              {data.name}
            </Text>
            <Text style={styles.address}>{details?.formatted_address}</Text>
          </View>
          <PressArea
            label={`Directions, ${distance.toFixed(1)} Km`}
            role="link"
            onPress={() => void openMapPage(pointOf(details ?? data))}
            style={styles.way}
          >
            <Icon source={Pictures.directions} size={24} color={Colors.Common_Red} />
            <Text style={CommonStyle.fontRegular12}>{distance.toFixed(1)} Km</Text>
          </PressArea>
        </View>
        {hasDetails && (
          <Loaded
            value={details}
            failed={failed}
            failedText="More about this church could not be loaded."
            onRetry={reload}
          >
            {(all) => <ChurchDetails details={all} />}
          </Loaded>
        )}
      </ScrollView>
    </ChurchPage>
  );
}

const ChurchMarker = () => (
  <View style={styles.marker}>
    <Icon source={ImageAssets.churchIcon} size={24} color={Colors.Common_Red} />
  </View>
);

/**
 * The minimum width of `way` isn't scaled, so the area to press is at least 44 wide on every
 * screen, even when the distance is a short text.
 */
const styles = StyleSheet.create({
  marker: {
    padding: moderateScale(6),
    borderRadius: moderateScale(18),
    backgroundColor: Colors.White_Opacity_75,
  },
  head: {
    ...inRow(12),
    padding: moderateScale(15),
    borderBottomWidth: moderateScale(5),
    borderBottomColor: Colors.PartitionLineGreyColor,
  },
  names: { flex: 1, gap: moderateScale(4) },
  address: { ...CommonStyle.fontRegular13, color: Colors.GREY4A4A },
  way: { minWidth: 44, alignItems: 'center', gap: moderateScale(4) },
});
