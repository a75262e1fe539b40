import { StyleSheet, Text } from 'react-native';

import { Dialog } from '@/components/overlay/Dialog';
import { Pictures } from '@/components/picture/ImageAssets';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale, textScale } from '@/components/theme/ScreenSizing';
import type { EventGuest } from '@/core/records/people';

interface RejectReasonProps {
  guest: EventGuest;
  onClose: () => void;
}

/** Shows the host why a guest has rejected the invitation. */
export const RejectReason = ({ guest, onClose }: RejectReasonProps) => (
  <Dialog
    title={`Why ${guest.full_name} reject your Invitatation ?`}
    picture={Pictures.reject_image}
    onCancel={onClose}
  >
    <Text style={styles.reason}>{guest.reason}</Text>
  </Dialog>
);

const styles = StyleSheet.create({
  reason: {
    ...CommonStyle.fontRegular14Grey,
    lineHeight: textScale(20),
    padding: moderateScale(14),
    borderRadius: moderateScale(10),
    backgroundColor: Colors.Light_Gray,
  },
});
