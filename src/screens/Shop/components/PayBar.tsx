import { StyleSheet, Text, View } from 'react-native';

import { ButtonComp } from '@/components/press/ButtonComp';
import { LiveText } from '@/components/text/LiveText';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { Id } from '@/core/records/shape';

import { BottomBar } from './BottomBar';

interface PayBarProps {
  amount: Id;
  /** Something to know before pressing the button, such as a new total. */
  notice?: string;
  button: string;
  onPress: () => void;
}

/** A bar below the scrolling page with the amount to pay and the button that continues. */
export const PayBar = ({ amount, notice, button, onPress }: PayBarProps) => (
  <BottomBar>
    {!!notice && (
      <LiveText role="alert" style={styles.notice}>
        {notice}
      </LiveText>
    )}
    <View style={styles.row}>
      <View>
        <Text style={CommonStyle.fontRegular12}>Pay</Text>
        <Text style={CommonStyle.fontMedium20Grey}>Rs {amount}</Text>
      </View>
      <ButtonComp title={button} onPress={onPress} btnContainerStyle={styles.button} />
    </View>
  </BottomBar>
);

const styles = StyleSheet.create({
  notice: { ...CommonStyle.fontMedium14Grey, color: Colors.Common_Red },
  row: { ...CommonStyle.rowSpaceBtwCenter, flexWrap: 'wrap', gap: moderateScale(12) },
  button: { flexGrow: 1, flexBasis: moderateScale(150), marginTop: 0 },
});
