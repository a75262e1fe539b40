/*
 * Draws a switch for each flag it is given. The switch's position comes from the privacy record
 * through isOn, and a change goes to turnFlag. No copy of the state is kept here, so what the rows
 * show follows the record.
 */
import { StyleSheet, View } from 'react-native';

import { SwitchRow } from '@/components/form/SwitchRow';
import { Loaded } from '@/components/status/Loaded';
import { Colors } from '@/components/theme/Colors';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { type Flag, isOn, turnFlag } from '@/core/data/privacy';
import { usePrivacy } from '@/core/hooks/usePrivacy';

import { SIDE } from './SettingsPage';

/** Settings that are either on or off. Each is saved as soon as it is changed. */
export function FlagSwitches({ flags }: { flags: [flag: Flag, label: string][] }) {
  // The whole record is loaded, whichever flags are asked for.
  const { privacy, failed, reload } = usePrivacy();
  // Rows keep the caller's order. The flag is also the key, so it must not occur twice in the
  // list. The promise of turnFlag is dropped with void: nothing here waits for it or looks at its
  // result.
  return (
    <Loaded value={privacy} failed={failed} onRetry={reload}>
      {(known) => (
        <View style={styles.switches}>
          {flags.map(([flag, label]) => (
            <View key={flag} style={styles.row}>
              <SwitchRow
                label={label}
                on={isOn(known, flag)}
                onChange={(on) => void turnFlag(flag, on)}
              />
            </View>
          ))}
        </View>
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  switches: { marginHorizontal: SIDE, marginBottom: moderateScale(16) },
  row: { borderBottomWidth: 1, borderBottomColor: Colors.PartitionLineGreyColor },
});
