import { StyleSheet } from 'react-native';

import { Dialog } from '@/components/overlay/Dialog';
import { LiveText } from '@/components/text/LiveText';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { textScale } from '@/components/theme/ScreenSizing';

import { useLastCall } from './useLastCall';

interface LeavingQuestionProps {
  title: string;
  text: string;
  onConfirm: () => void;
  onCancel: () => void;
}

/**
 * Asks the member to confirm a logout or the deactivation of the account. It also says what hasn't been sent
 * and would be lost.
 */
export function LeavingQuestion(props: LeavingQuestionProps) {
  const { waits, text } = useLastCall();
  return (
    <Dialog {...props} confirmDisabled={waits}>
      {text !== '' && (
        <LiveText role="status" style={[styles.unsent, !waits && styles.lost]}>
          {text}
        </LiveText>
      )}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  unsent: { ...CommonStyle.fontMedium14, color: Colors.GREY4A4A, lineHeight: textScale(20) },
  lost: { color: Colors.Common_Red },
});
