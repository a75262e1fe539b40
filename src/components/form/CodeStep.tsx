import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { moderateScale } from '../theme/ScreenSizing';
import { OtpComponent } from './OtpComponent';
import { ResendCode } from './ResendCode';

interface CodeStepProps
  extends
    Pick<ComponentProps<typeof OtpComponent>, 'fault' | 'ref' | 'autoFocus'>,
    Pick<ComponentProps<typeof ResendCode>, 'countdown' | 'onResend'> {
  code: string;
  onChangeCode: (code: string) => void;
  /** The keyboard's return key. */
  onSubmit?: () => void;
  /** The button that sends the code; it stands between the cells and the line about a new one. */
  children?: ReactNode;
}

/** An e-mailed code and the way to a new one, on a dark ground. */
export const CodeStep = ({
  code,
  onChangeCode,
  countdown,
  onResend,
  onSubmit,
  children,
  ...field
}: CodeStepProps) => (
  <View>
    <OtpComponent {...field} value={code} onChangeText={onChangeCode} onSubmitEditing={onSubmit} />
    <View style={styles.action}>{children}</View>
    <ResendCode countdown={countdown} onResend={onResend} />
  </View>
);

const styles = StyleSheet.create({ action: { marginTop: moderateScale(14) } });
