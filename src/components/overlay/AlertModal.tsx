import { StyleSheet, View } from 'react-native';

import { Glyph } from '../picture/Glyph';
import { LiveText } from '../text/LiveText';
import { Colors } from '../theme/Colors';
import { edges } from '../theme/safeArea';
import { height } from '../theme/ScreenSizing';
import { Overlay } from './Overlay';

interface AlertModalProps {
  alertType?: keyof typeof signs;
  alertMsg: string;
  /** Called when the person closes the message. */
  onClose: () => void;
}

const signs = {
  info: <Glyph name="infoCircle" size={24} color="rgba(226,198,103,1)" />,
  success: <Glyph name="checkCircle" size={24} color="rgba(152,227,140,1)" />,
};

/** A message at the lower edge of the screen. It is open while it is mounted. */
export const AlertModal = ({ alertType = 'info', alertMsg, onClose }: AlertModalProps) => (
  <Overlay place="sheet" onClose={onClose} label={alertMsg}>
    <View style={styles.strip}>
      {signs[alertType]}
      <LiveText role="alert" style={styles.text}>
        {alertMsg}
      </LiveText>
    </View>
  </Overlay>
);

const styles = StyleSheet.create({
  strip: {
    width: '98%',
    minHeight: height * 0.1,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 20,
    paddingBottom: 20 + edges.bottom,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: '#eee',
  },
  text: { flex: 1, fontFamily: 'RobotoRegular', fontSize: 16, color: Colors.TabActivate },
});
