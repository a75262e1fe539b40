import { StyleSheet, Text } from 'react-native';

import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';
import { PressArea } from './PressArea';

interface UnsentActionsProps {
  /** Leave this out if sending again can't help. */
  onSendAgain?: () => void;
  onDelete: () => void;
}

/** The buttons below a message, comment or file that the server has refused: send again, and delete. */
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
  <PressArea once onPress={() => onPress()} style={styles.action}>
    <Text style={[CommonStyle.fontMedium12, !!color && { color }]}>{title}</Text>
  </PressArea>
);

const styles = StyleSheet.create({ action: { padding: moderateScale(6) } });
