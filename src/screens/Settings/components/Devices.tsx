/*
 * Loads the names of the signed-in devices and lists them. The constant question says where to ask
 * and how to read the answer, useLoad fetches it, and Loaded gets the data, the failure and the
 * retry. A row whose name equals that of the device in use is marked "Active now".
 */
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';
import { Loaded } from '@/components/status/Loaded';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import { useLoad } from '@/core/hooks/useLoad';
import { list, record, text } from '@/core/records/shape';
import { deviceName } from '@/platform/system/device';

import { SIDE } from './SettingsPage';

/**
 * Created once outside the component, so useLoad gets the same object on every render. The answer
 * is read as a list of records, of which only the text user_device is described.
 */
const question = { path: ApiList.WHERELOGIN, reads: list(record({ user_device: text })) };

/** The devices that are signed in to the member's account. The server only knows their names. */
export function Devices() {
  const { data, failed, reload } = useLoad(question);
  // Names can repeat or be empty, so the index serves as the key. An empty name is shown as
  // "Unknown device", but the comparison with deviceName uses the name as it was received.
  return (
    <>
      <Text role="heading" style={[CommonStyle.fontMedium15Grey, styles.title]}>
        Where you are logged in
      </Text>
      <Loaded value={data} failed={failed} onRetry={reload}>
        {(devices) =>
          devices.map(({ user_device }, index) => (
            <View key={index} style={[styles.device, index > 0 && styles.further]}>
              <Icon source={Pictures.phone} size={22} />
              <View style={styles.texts}>
                <Text style={CommonStyle.fontRegular14Grey}>{user_device || 'Unknown device'}</Text>
                {user_device === deviceName() && <Text style={styles.here}>Active now</Text>}
              </View>
            </View>
          ))
        }
      </Loaded>
    </>
  );
}

/**
 * The dividing line is the top border of the rows after the first: three devices get two lines,
 * with none above the first or below the last.
 */
const styles = StyleSheet.create({
  title: { marginHorizontal: SIDE, marginTop: moderateScale(6) },
  device: {
    ...inRow(12),
    marginHorizontal: SIDE,
    paddingVertical: moderateScale(12),
  },
  further: { borderTopWidth: 1, borderTopColor: Colors.PartitionLineGreyColor },
  texts: { flex: 1, gap: 2 },
  here: { ...CommonStyle.fontRegular12, color: Colors.GREEN_TEXT },
});
