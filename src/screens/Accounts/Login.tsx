/*
 * The sign-in screen, which asks for the email address first and then for a password or a code.
 * `useSignIn` holds the state and the actions, and this screen draws what its `way` calls for. The
 * button and the fields share one `send`, whichever step is shown. Beside the form, the screen
 * finishes a logout when it mounts, lets the back key leave the app and listens for referral
 * links.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { CodeStep } from '@/components/form/CodeStep';
import { PasswordField } from '@/components/form/PasswordField';
import { Dialog } from '@/components/overlay/Dialog';
import { DarkPage } from '@/components/page/DarkPage';
import { PressArea } from '@/components/press/PressArea';
import { WhiteButton } from '@/components/press/WhiteButton';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { finishLogout } from '@/core/connection/session';
import { followLinks } from '@/core/device/openingLinks';
import { useBackKey } from '@/core/hooks/useBackKey';
import { open, replace } from '@/navigation/open';
import { exitApp } from '@/platform/screen/back';
import { EmailField } from '@/shared/account/EmailField';

import { BannerPopup } from './components/BannerPopup';
import { useSignIn } from './useSignIn';

export function Login() {
  // Runs once per mount. `void` drops the result, as an effect may return nothing but a cleanup
  // function.
  useEffect(() => void finishLogout(), []);
  useReferralLinks();
  useBackKey(exitApp);
  const form = useSignIn();

  // While `form.way` is unset, there is only the email field with Continue. 'password' adds the
  // password field and turns the title into Sign In. 'otp' shows the code step instead, with its
  // own Sign In button inside, so there is never a second button below it.
  return (
    <DarkPage
      heading={'Hello,\nWelcome to\nVellora!'}
      text="Please sign in to continue."
      centred
      busy={form.busy}
      footer={<OtherWays />}
    >
      <EmailField
        {...form.faults.of('email')}
        value={form.email}
        onChangeText={form.setEmail}
        onSubmitEditing={form.send}
      />
      {form.way === 'password' && (
        <PasswordField
          autoFocus
          {...form.faults.of('password')}
          value={form.password}
          onChangeText={form.setPassword}
          onSubmitEditing={form.send}
        />
      )}
      {form.way === 'otp' ? (
        <CodeStep
          {...form.code.step}
          {...form.faults.of('code')}
          onResend={form.resendCode}
          onSubmit={form.send}
        >
          <WhiteButton title="Sign In" onPress={form.send} />
        </CodeStep>
      ) : (
        <WhiteButton title={form.way ? 'Sign In' : 'Continue'} onPress={form.send} />
      )}
      {form.inactive && (
        <Dialog
          title="Account Activation"
          text="Sed ut perspiciatis unde omnis iste natus error sit voluptatem accusantium doloremque laudantium. Totam rem aperiam, eaque ipsa quae ab illo inventore veritatis et."
          confirmText="Activate"
          onConfirm={form.activate}
          onCancel={form.stayInactive}
        />
      )}
      <BannerPopup />
    </DarkPage>
  );
}

/**
 * The ways on for a person who can't sign in: a forgotten password, or no account yet.
 */
function OtherWays() {
  return (
    <View style={styles.footer}>
      <PressArea role="link" onPress={() => open('ForgotPassword')}>
        <Text style={[CommonStyle.fontRegular14White, styles.link]}>Forgot Password?</Text>
      </PressArea>
      <PressArea role="link" onPress={() => open('GetIdentity')}>
        <Text style={CommonStyle.fontRegular14White}>
          New Here?{' '}
          <Text style={[CommonStyle.fontMedium14White, styles.link]}>Let's Get Started</Text>
        </Text>
      </PressArea>
    </View>
  );
}

/** A friend's referral link opens the registration form, with the friend's code in it. */
function useReferralLinks() {
  const navigation = useNavigation();
  useEffect(() => {
    // The function that `followLinks` returns becomes the effect's cleanup, so the listening ends
    // with this screen.
    return followLinks((query) => {
      const referCode = query.get('referid');
      // A link without a `referid`, or with an empty one, opens nothing here and gives false. One
      // with `?referid=AB12` opens the form with AB12 as its `referCode` and gives true.
      if (!referCode) return false;
      // A registration form that is open on top of this screen stays, and takes the code.
      const show = navigation.isFocused() ? replace : open;
      // The focus is read when the link arrives, not when the effect runs, because this screen can
      // stay mounted beneath others that were opened since.
      show('Register', { referCode });
      return true;
    });
  }, [navigation]);
}

const styles = StyleSheet.create({
  footer: { alignItems: 'center', gap: moderateScale(18), marginTop: moderateScale(24) },
  link: { textDecorationLine: 'underline' },
});
