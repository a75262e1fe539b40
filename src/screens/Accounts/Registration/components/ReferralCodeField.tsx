/*
 * Draws the referral code's input with one button that applies or removes the code, and the result
 * of the check below it. The code, the check and the actions come from the referral hook, which
 * the parent calls and passes in, so the parent can read the same state.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { FilteredField } from '@/components/form/FilteredField';
import { PressArea } from '@/components/press/PressArea';
import { LiveText } from '@/components/text/LiveText';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

import type { useReferralCode } from '../useReferralCode';

/**
 * The ref is handed on to the text field, so a parent can reach the input itself.
 */
interface ReferralCodeFieldProps extends Pick<ComponentProps<typeof FilteredField>, 'ref'> {
  referral: ReturnType<typeof useReferralCode>;
}

/** A field for a friend's referral code. It shows the name of the friend when the code has been checked. */
export function ReferralCodeField({ referral, ref }: ReferralCodeFieldProps) {
  // There are three cases: checked is null while the code awaits a check, its referrer is null
  // when the code was found wrong, and otherwise the referrer is a name. A wrong code therefore
  // also turns the button into Remove.
  const { code, checked } = referral;
  return (
    <View style={styles.box}>
      <FilteredField
        ref={ref}
        placeholder="Enter referral code"
        value={code}
        onChangeText={referral.change}
        maxLength={14}
        returnKeyType="done"
        after={
          <PressArea
            label={checked ? 'Remove referral code' : 'Apply referral code'}
            onPress={checked ? referral.remove : referral.apply}
            style={styles.button}
          >
            <Text style={styles.buttonText}>{checked ? 'Remove' : 'Apply'}</Text>
          </PressArea>
        }
      />
      {checked && (
        <LiveText role="alert" style={CommonStyle.fontRegular13White}>
          {checked.referrer === null ? 'Invalid Referral code' : `Referred By: ${checked.referrer}`}
        </LiveText>
      )}
    </View>
  );
}

/**
 * The negative margin moves the button closer to the field's edge.
 */
const styles = StyleSheet.create({
  box: { gap: moderateScale(8) },
  button: {
    marginRight: moderateScale(-8),
    paddingHorizontal: moderateScale(16),
    paddingVertical: moderateScale(9),
    borderRadius: moderateScale(6),
    backgroundColor: Colors.Common_White,
  },
  buttonText: { ...CommonStyle.fontMedium13, color: Colors.Common_Red },
});
