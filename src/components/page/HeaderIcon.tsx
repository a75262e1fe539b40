import { ActivityIndicator, StyleSheet } from 'react-native';

import { Icon } from '../picture/Icon';
import type { PictureSource } from '../picture/ImageAssets';
import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';

export interface HeaderIconProps {
  picture: PictureSource;
  /** What the icon does, for screen readers. */
  label: string;
  onPress: () => void;
  /** Shows a spinner instead of the icon, which can't be pressed then. */
  busy?: boolean;
}

/** An icon at the right end of a header. */
export const HeaderIcon = ({ picture, label, onPress, busy = false }: HeaderIconProps) => (
  <PressArea label={label} aria-busy={busy} disabled={busy} onPress={onPress} style={styles.area}>
    {busy ? (
      <ActivityIndicator color={Colors.Common_White} />
    ) : (
      <Icon source={picture} size={27} color={Colors.Common_White} />
    )}
  </PressArea>
);

const styles = StyleSheet.create({
  area: {
    minWidth: 44,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    // Aligns the last icon with the right edge of the page's content.
    marginRight: -8,
    marginLeft: 8,
  },
});
