/*
 * Collects a visitor's name, email, phone number and address and registers them as a guest. The
 * checked form is sent without a token; the temporary token in the reply goes on to the screen
 * that asks for the code. The chosen seats in formData are only passed through, because they can't
 * be booked before the code is accepted. Once the store holds a guest login, the form closes
 * itself.
 */
import { useEffect, useState } from 'react';

import { FilteredField, keep } from '@/components/form/FilteredField';
import { useFaults } from '@/components/form/useFaults';
import { DarkPage } from '@/components/page/DarkPage';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { ArrowLink } from '@/components/press/ArrowLink';
import { WhiteButton } from '@/components/press/WhiteButton';
import { ApiList } from '@/core/connection/ApiList';
import { useSubmit } from '@/core/hooks/useSubmit';
import { guestRequest } from '@/core/records/events';
import { closeScreen, goBack, openFrom } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';
import { platformName } from '@/platform/system/device';
import { PersonFields } from '@/shared/account/PersonFields';
import { personFaults } from '@/shared/account/personRules';
import { useCountries } from '@/shared/account/useCountries';
import { usePushToken } from '@/shared/account/usePushToken';

import { useIsGuest } from './booker';

/** Asks visitors who they are before their first booking. */
export function GuestRegister({ route }: ScreenProps<'GuestRegister'>) {
  const { formData } = route.params;
  const [form, setForm] = useState({ full_name: '', email: '', phone: '', address: '' });
  // Merges into the newest state instead of the rendered one, so two fields filled in quick
  // succession don't undo each other.
  const fill = (entries: Partial<typeof form>) => setForm((now) => ({ ...now, ...entries }));
  const countries = useCountries();
  // The faults are worked out from the form at each render. The address is checked here because
  // personFaults is followed by its own entry for it.
  const faults = useFaults({
    ...personFaults(form, countries.dialling),
    address: form.address ? undefined : 'Please enter your address.',
  });
  const device_token = usePushToken();
  const { busy, submit } = useSubmit();

  // The form closes when the code has made the visitor a guest, so that going back skips it.
  const isGuest = useIsGuest();
  // isGuest follows the store, so this also runs when the login happens on another screen while
  // the form is still mounted.
  useEffect(() => {
    if (isGuest) closeScreen(route);
  }, [isGuest, route]);

  // The countries are awaited first, because the check of the phone number depends on their
  // dialling data. If they are missing or a fault is found, no request is sent.
  async function send() {
    // The field for the phone number is only shown once the countries are loaded.
    if (!(await countries.areThere()) || faults.found()) return;
    // Only the name and the email are trimmed: " Anna " is sent as "Anna", while the phone number
    // and the address go out as the form holds them.
    const { full_name, email, phone, address } = form;
    const fields = {
      full_name: full_name.trim(),
      email: email.trim(),
      country_code: countries.dialling.code,
      phone,
      address,
      device_type: platformName,
      device_token,
    };
    const answer = await submit({
      path: ApiList.GUEST_USER_REGISTRATION,
      fields,
      token: 'none',
      brings: 'temp_access_Token',
    });
    // With any other outcome the visitor stays on the form and the entries are kept.
    if (answer.kind !== 'done') return;
    // If the request in the reply can't be read, the fields just sent replace it. They also hold
    // the email, device_type and device_token that the next screen takes from it.
    const { temp_access_Token, request } = answer.reply;
    openFrom(route, 'GuestOtpVerify', {
      data: {
        temp_access_Token: String(temp_access_Token),
        request: guestRequest.read(request) ?? fields,
      },
      formData,
    });
  }

  return (
    <DarkPage
      heading={"Let's\nGet Started!"}
      text="Join the world's largest community."
      busy={busy || countries.busy}
    >
      <PersonFields
        person={form}
        fill={fill}
        faults={faults}
        countries={countries}
        onEnd={() => faults.goTo('address')}
      />
      <FilteredField
        {...faults.of('address')}
        placeholder="Address"
        icon={ImageAssets.location}
        value={form.address}
        onChangeText={(address) => fill({ address })}
        filter={keep.all}
        multiline
        autoComplete="street-address"
        autoCapitalize="words"
        returnKeyType="done"
        submitBehavior="blurAndSubmit"
      />
      <WhiteButton title="Continue" onPress={() => void send()} />
      <ArrowLink title="Back" onPress={goBack} />
    </DarkPage>
  );
}
