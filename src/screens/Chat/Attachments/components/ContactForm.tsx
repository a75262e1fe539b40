/*
 * Collects a name and a phone number, checks both, and passes them on in the form of a phone
 * contact with a single number.
 */
import { useState } from 'react';

import { FilteredField, keep } from '@/components/form/FilteredField';
import { leadsTo } from '@/components/form/leadsTo';
import { useFaults } from '@/components/form/useFaults';
import { ButtonComp } from '@/components/press/ButtonComp';
import { ConstantData } from '@/core/text/ConstantData';
import type { DeviceContact } from '@/platform/system/contacts';

/** A form for a contact that the member types. */
export function ContactForm({ onSend }: { onSend: (contact: Omit<DeviceContact, 'id'>) => void }) {
  const [name, setName] = useState('');
  const [number, setNumber] = useState('');
  // A name of spaces counts as missing. The number needs at least seven digits, with an optional
  // plus first and spaces, brackets, slashes or hyphens anywhere after it: "+49 (30) 123-456" has
  // ten digits and passes, while "12-34-56" has six and fails.
  const faults = useFaults({
    name: name.trim() ? undefined : ConstantData.MESSAGE_ERROR_PLEASE_ENTER_NAME,
    number: /^\+?([ ()/-]*\d){7,}[ ()/-]*$/.test(number.trim())
      ? undefined
      : ConstantData.MESSAGE_ERROR_PLEASE_ENTER_VALID_MOBILE,
  });
  const send = () => {
    if (faults.found()) return;
    // The single name field fills both firstName and name, since the contact type has both.
    const firstName = name.trim();
    onSend({ firstName, name: firstName, phoneNumbers: [{ number: number.trim() }] });
  };
  return (
    <>
      <FilteredField
        light
        placeholder="Name"
        filter={keep.all}
        value={name}
        onChangeText={setName}
        autoCapitalize="words"
        {...leadsTo(() => faults.goTo('number'))}
        {...faults.of('name')}
      />
      <FilteredField
        light
        placeholder="Phone number"
        filter={keep.all}
        value={number}
        onChangeText={setNumber}
        keyboardType="phone-pad"
        returnKeyType="send"
        onSubmitEditing={send}
        {...faults.of('number')}
      />
      <ButtonComp title="Send" onPress={send} />
    </>
  );
}
