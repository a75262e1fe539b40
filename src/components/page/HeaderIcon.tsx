import { ActivityIndicator, Image, type ImageSourcePropType, StyleSheet } from 'react-native';

import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';

export interface HeaderIconProps {
  picture: ImageSourcePropType;
  /** What pressing it does, for those who don't see it. */
  label: string;
  onPress: () => void;
  /** Turns until that is done. */
  busy?: boolean;
}

/** A small picture at the right end of a header. */
export const HeaderIcon = ({ picture, label, onPress, busy = false }: HeaderIconProps) => (
  <PressArea label={label} aria-busy={busy} onPress={onPress} style={styles.area}>
    {busy ? (
      <ActivityIndicator color={Colors.Common_White} />
    ) : (
      <Image
        source={picture}
        resizeMode="contain"
        tintColor={Colors.Common_White}
        style={CommonStyle.rightIconViewBg}
      />
    )}
  </PressArea>
);

const styles = StyleSheet.create({
  area: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
