/*
 * A plain settings page with a single row, which opens the partner preferences.
 */
import { StyleSheet, View } from 'react-native';

import { SheetRow } from '@/components/overlay/SheetRow';
import { BackArrowHeader } from '@/components/page/BackArrowHeader';
import { ScreenWrapper } from '@/components/page/ScreenWrapper';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Colors } from '@/components/theme/Colors';
import { StatusBarHeight } from '@/components/theme/ScreenSizing';
import { open } from '@/navigation/open';

export const MatrimonySettings = () => (
  <ScreenWrapper>
    <View style={styles.page}>
      <BackArrowHeader title="Settings" theme="white" />
      <SheetRow
        picture={ImageAssets.MatriPreference}
        title="Partner Preference"
        onPress={() => open('MatrimonyUserPreference')}
      />
    </View>
  </ScreenWrapper>
);

/**
 * The page adds the height of the status bar as padding, so that its header starts below the bar.
 * The white background also fills the strip behind it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: StatusBarHeight, backgroundColor: Colors.Common_White },
});
