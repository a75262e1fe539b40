/*
 * Holds the registration form and sends it, then hands over to the steps that follow. The mistakes
 * are worked out from the entries and the chosen dialling code on every render. Sending first
 * makes sure that there are countries, then that there are no mistakes, and then registers. The
 * reply's token and step number decide which screen opens.
 */
import { useState } from 'react';

import { useFaults } from '@/components/form/useFaults';
import { ApiList } from '@/core/connection/ApiList';
import { showToast } from '@/core/device/toast';
import { useSubmit } from '@/core/hooks/useSubmit';
import { number, type Shape, someOf, text } from '@/core/records/shape';
import { platformName } from '@/platform/system/device';
import { useCountries } from '@/shared/account/useCountries';
import { usePushToken } from '@/shared/account/usePushToken';

import { type RegistrationForm, registrationFaults } from './rules';
import { SetDataRegistration } from './steps';
import { useReferralCode } from './useReferralCode';

/**
 * The fields start empty and without consent, so an untouched form can't be sent.
 */
const BLANK: RegistrationForm = {
  full_name: '',
  email: '',
  phone: '',
  password: '',
  confirm_password: '',
  gender: '',
  dob: '',
  agreed: false,
};

/** The next step. The server may leave it out when it is the first one. */
const registered: Shape<{ step?: number }> = someOf({ step: number });

const NOT_NOW = "Your registration can't go on right now. Please try again later.";

/** The registration form, which leads to the steps that follow. */
export function useRegistration(referCode: string | undefined) {
  const [form, setForm] = useState(BLANK);
  // Builds on the latest state and not on the rendered one, so two calls in a row both keep their
  // entries.
  const fill = (entries: Partial<RegistrationForm>) => setForm((now) => ({ ...now, ...entries }));
  const countries = useCountries();
  const faults = useFaults(registrationFaults(form, countries.dialling));
  const referral = useReferralCode(referCode);
  const device_token = usePushToken();
  const { busy, submit } = useSubmit();

  async function send() {
    // The phone number has no field until the countries are loaded.
    if ((await countries.areThere()) && !faults.found()) await register();
  }

  // Runs at most twice for one press. The second run sets again, which ends in a message and not
  // in a third request.
  async function register({ again = false } = {}) {
    const { phone, password, gender, dob, confirm_password } = form;
    // The blanks around the name and email are cut off just for sending. The form keeps what was
    // typed.
    const full_name = form.full_name.trim();
    const email = form.email.trim();
    // The consent can be sent as a fixed '1' because a form without it has a fault and never gets
    // here. A referral code goes along if its check found a member. An unchecked or wrong one is
    // left out and doesn't stop the registration.
    const answer = await submit({
      path: ApiList.USER_REGISTRATION_STEP1,
      fields: {
        full_name,
        email,
        country_code: countries.dialling.code,
        phone,
        password,
        gender,
        dob,
        termscondition: '1',
        confirm_password,
        device_type: platformName,
        device_token,
        referral_code: referral.checked?.referrer != null ? referral.code : undefined,
      },
      token: 'none',
      reads: registered,
    });
    if (answer.kind !== 'done') return;

    // An unreadable token becomes '', which the length check below then turns away.
    const token = text.read(answer.reply.temp_access_Token) ?? '';
    if (token.length <= 2) return showToast(NOT_NOW);
    // Covers both a missing step and 0, as the steps are counted from 1.
    const step = answer.data.step || 1;
    // A step of 6 has no screen among the five, so this gives false and the request is repeated.
    if (await SetDataRegistration({ token, step, email, phone })) return;
    // The server has answered with a step that this app doesn't know, so the app asks once more.
    if (again) showToast(NOT_NOW);
    else await register({ again: true });
  }

  // One flag for the three kinds of request, so the screen is busy during any of them.
  return {
    busy: busy || countries.busy || referral.busy,
    form,
    fill,
    faults,
    countries,
    referral,
    send,
  };
}
