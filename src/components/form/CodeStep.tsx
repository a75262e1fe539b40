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
  /** Called by the keyboard's return key. */
  onSubmit?: () => void;
  /** The button that sends the code. It is shown between the code and the link for a new code. */
  children?: ReactNode;
}

/** A field for a code that was sent by email, with a link for a new code. On a dark background. */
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
