import { StyleSheet } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import type { PictureSource } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';

interface PlayerButtonProps {
  picture: PictureSource;
  /** What a press does, for screen readers. */
  label: string;
  size?: number;
  /** False for a mode that is off. */
  bright?: boolean;
  onPress: () => void;
}

/** One of the small buttons that control the music. */
export const PlayerButton = ({
  picture,
  label,
  size = 24,
  bright = true,
  onPress,
}: PlayerButtonProps) => (
  <PressArea label={label} onPress={onPress} style={styles.button}>
    <Icon source={picture} size={size} color={bright ? Colors.Common_White : Colors.GREY8080} />
  </PressArea>
);

const styles = StyleSheet.create({
  button: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
