import { StyleSheet, Text } from 'react-native';

import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';
import { PressArea } from './PressArea';
import { isSecondTap } from './secondTap';

interface UnsentActionsProps {
  /** Left out where it would never arrive. */
  onSendAgain?: () => void;
  onDelete: () => void;
}

/** What can be done with a text or a file that wasn't accepted. */
export const UnsentActions = ({ onSendAgain, onDelete }: UnsentActionsProps) => (
  <>
    {onSendAgain && <Action title="Send again" onPress={onSendAgain} />}
    <Action title="Delete" color={Colors.PhotoBorderColor} onPress={onDelete} />
  </>
);

interface ActionProps {
  title: string;
  color?: string;
  onPress: () => void;
}

const Action = ({ title, color, onPress }: ActionProps) => (
  // The next unsent one may come to stand under the finger.
  <PressArea onPress={(event) => !isSecondTap(event) && onPress()} style={styles.action}>
    <Text style={[CommonStyle.fontMedium12, !!color && { color }]}>{title}</Text>
  </PressArea>
);

const styles = StyleSheet.create({ action: { padding: moderateScale(6) } });
