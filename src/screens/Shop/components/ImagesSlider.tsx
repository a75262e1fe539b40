/*
 * Shows product pictures as pages to swipe through. Each page draws its own copy of the bar, split
 * into as many equal parts as there are pictures, and colours the part with its own index. With
 * four pictures, the second page marks the second quarter.
 */
import { StyleSheet, View } from 'react-native';

import { Pager } from '@/components/list/Pager';
import { Picture } from '@/components/picture/Picture';
import { Colors } from '@/components/theme/Colors';
import { height } from '@/components/theme/ScreenSizing';

import { shopPicture } from '../products';

/** The pictures of a product. A bar below them marks the current one. */
export const ImagesSlider = ({ data }: { data: string[] }) => (
  <View style={styles.box}>
    <Pager
      pages={data}
      renderPage={(path, page) => (
        <>
          <Picture
            source={shopPicture(path)}
            label={`Picture ${page + 1} of ${data.length}`}
            style={styles.picture}
          />
          <View style={styles.bar}>
            {data.map((_path, index) => (
              <View key={index} style={[styles.part, index === page && styles.seen]} />
            ))}
          </View>
        </>
      )}
    />
  </View>
);

/**
 * Used for the bar and added to the height of the box, so that picture and bar together fill it
 * exactly.
 */
const BAR = 4;

const styles = StyleSheet.create({
  box: { height: height * 0.6 + BAR, backgroundColor: Colors.GREYE9E9 },
  picture: { width: '100%', height: height * 0.6, backgroundColor: Colors.GREYE9E9 },
  bar: { flexDirection: 'row', height: BAR, backgroundColor: Colors.GREYCCCC },
  part: { flex: 1 },
  seen: { backgroundColor: Colors.Common_Red },
});
