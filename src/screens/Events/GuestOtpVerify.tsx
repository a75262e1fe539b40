import { CodeStep } from '@/components/form/CodeStep';
import { useCode } from '@/components/form/useCode';
import { DarkPage } from '@/components/page/DarkPage';
import { ArrowLink } from '@/components/press/ArrowLink';
import { WhiteButton } from '@/components/press/WhiteButton';
import { ApiList } from '@/core/connection/ApiList';
import { saveGuestUser } from '@/core/connection/GuestLoginActions';
import { useSubmit } from '@/core/hooks/useSubmit';
import { closeScreen, goBack } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { guest, useIsGuest } from './booker';
import { useBooking } from './useBooking';

/** Logs a visitor in as a guest with a code from a mail, then books the seats they had chosen. */
export function GuestOtpVerify({ route }: ScreenProps<'GuestOtpVerify'>) {
  const { data, formData } = route.params;
  const { email, device_type, device_token } = data.request;
  const { busy, submit } = useSubmit();
  const { code, setCode, isIncomplete, resend, step } = useCode(submit);
  const isGuest = useIsGuest();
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

  /** The code can be used only once. If the booking is refused afterwards, only the booking is repeated. */
  async function verify() {
    if (!isGuest && !(await prove())) return;
    const answer = await booking.book(formData);
    // If no answer came, the seats may still be booked. The page of the event will show it.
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
