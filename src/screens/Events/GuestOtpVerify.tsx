import { CodeStep } from '@/components/form/CodeStep';
import { useCode } from '@/components/form/useCode';
import { DarkPage } from '@/components/page/DarkPage';
import { ArrowLink } from '@/components/press/ArrowLink';
import { WhiteButton } from '@/components/press/WhiteButton';
import { ApiList } from '@/core/connection/ApiList';
import { saveGuestUser } from '@/core/connection/GuestLoginActions';
import { useSubmit } from '@/core/hooks/useSubmit';
import { useStore } from '@/core/store/Store';
import { closeScreen, goBack } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { guest } from './booker';
import { useBooking } from './useBooking';

/** Makes a visitor a guest by a code, and books what they had chosen before. */
export function GuestOtpVerify({ route }: ScreenProps<'GuestOtpVerify'>) {
  const { data, formData } = route.params;
  const { email, device_type, device_token } = data.request;
  const { busy, submit } = useSubmit();
  const { code, setCode, isIncomplete, resend, step } = useCode(submit);
  const isGuest = useStore((state) => state.guestLoginReducer.guestLoginInfo !== null);
  const booking = useBooking(guest);

  async function prove(): Promise<boolean> {
    if (isIncomplete()) return false;
    const answer = await submit({
      path: ApiList.GUEST_OTP_VERIFY,
      fields: { device_type, device_token, otp: code },
      token: { temporary: data.temp_access_Token },
      brings: 'guest_access_token',
    });
    if (answer.kind === 'refused') setCode('');
    if (answer.kind !== 'done') return false;
    saveGuestUser(String(answer.reply.guest_access_token));
    return true;
  }

  /** Where only the booking was refused, only that is tried again. */
  async function verify() {
    if (!isGuest && !(await prove())) return;
    const answer = await booking.book(formData);
    // The event shows whether the seats are booked; sent again from here, they could be booked twice.
    if (answer?.kind === 'done' || answer?.kind === 'noAnswer') closeScreen(route);
  }

  const another = { path: ApiList.GUEST_RESEND_OTP, fields: { email } };

  return (
    <DarkPage
      heading="Verify Email"
      text="Enter the 6-digit code sent to your registered email."
      busy={busy || booking.busy}
    >
      <CodeStep {...step} onResend={() => void resend(another)} onSubmit={() => void verify()}>
        <WhiteButton title="Verify" onPress={() => void verify()} />
      </CodeStep>
      <ArrowLink title="Back" onPress={goBack} />
      {booking.dialog}
    </DarkPage>
  );
}
