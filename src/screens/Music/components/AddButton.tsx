import { StyleSheet, Text } from 'react-native';

import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { useTask } from '@/core/hooks/useTask';

interface AddButtonProps {
  /** The name of the playlist or the song in the row, for screen readers. */
  name: string;
  isAdded: boolean;
  onAdd: () => Promise<unknown>;
}

/** A button that adds a song to a playlist. Afterwards its text is "Added". */
export function AddButton({ name, isAdded, onAdd }: AddButtonProps) {
  const { run } = useTask();
  const title = isAdded ? 'Added' : 'Add';
  return (
    <PressArea
      label={`${title}: ${name}`}
      disabled={isAdded}
      onPress={() => void run(onAdd)}
      style={[styles.button, isAdded && styles.done]}
    >
      <Text style={CommonStyle.fontMedium14White}>{title}</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: moderateScale(76),
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: moderateScale(10),
    paddingHorizontal: moderateScale(14),
    borderRadius: 22,
    backgroundColor: Colors.Common_Red,
  },
  done: { opacity: 0.5 },
});
