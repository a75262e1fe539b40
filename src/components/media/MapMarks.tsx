import { Image, StyleSheet, Text } from 'react-native';

import { settings } from '@/core/connection/settings';

import { Pictures } from '../picture/ImageAssets';
import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';

/** A map pin. Its tip marks the place. */
export const MapPin = () => <Image source={Pictures.map_marker} style={styles.pin} />;

/** The source of the map's pictures, in the corner of the map. */
export const MapCredit = () =>
  settings.mapCredit !== '' && (
    <Text style={[CommonStyle.fontRegular10, styles.credit]}>{settings.mapCredit}</Text>
  );

const styles = StyleSheet.create({
  pin: { width: 20, height: 28 },
  credit: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    paddingHorizontal: 4,
    backgroundColor: Colors.White_Opacity_75,
  },
});
