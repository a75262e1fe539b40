import { StyleSheet } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import type { PictureSource } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';

interface StoryButtonProps {
  picture: PictureSource;
  /** Names the action and the story. */
  label: string;
  size?: number;
  color?: string;
  onPress: () => void;
}

/** A button at the foot of a story in a list. */
export const StoryButton = ({ picture, label, size = 30, color, onPress }: StoryButtonProps) => (
  <PressArea once label={label} onPress={onPress} style={styles.button}>
    <Icon source={picture} size={size} color={color} />
  </PressArea>
);

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
