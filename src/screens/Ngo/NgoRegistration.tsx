/*
 * Gathers the first half of a registration and passes it on to `NgoResgistationSubmit`; nothing is
 * sent from here. The answers live in `registration`, not in this component, and every input
 * writes them back through `fill`. The NGO types and the countries are loaded alongside, and two
 * fields depend on them. `goOn` opens the next page only when no field has a fault and both the
 * type and the countries are there.
 */
import { Text, View } from 'react-native';

import { fieldPlace } from '@/components/form/formLook';
import { useFaults } from '@/components/form/useFaults';
import { DarkPage } from '@/components/page/DarkPage';
import { Panel } from '@/components/page/Panel';
import { WhiteButton } from '@/components/press/WhiteButton';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { showToast } from '@/core/device/toast';
import { useLoad } from '@/core/hooks/useLoad';
import { isSame } from '@/core/records/shape';
import { open } from '@/navigation/open';
import { DiallingCode } from '@/shared/account/DiallingCode';
import { keptNumber } from '@/shared/account/personRules';
import { useCountries } from '@/shared/account/useCountries';
import { faultsIn, type Field, fieldsIn, type Form, written } from '@/shared/forms/fields';
import { FormFields } from '@/shared/forms/FormFields';

import { MembersField } from './components/MembersField';
import { NGO_TYPES } from './data';
import { registration } from './registration';

/**
 * Shared by the field and by `goOn`, which needs the same message when the field isn't there.
 */
const NO_NUMBER = 'Please enter valid contact number.';

const words = { typing: { autoCapitalize: 'words' } } as const;
const ngoName = written('ngoName', 'Ngo Name *', 'Please enter valid NGO Name.', words);
/**
 * The second address line has no message for a fault, so it may stay empty.
 */
const texts = [
  written('aboutNgo', 'About Ngo *', 'Please enter valid About NGO.', {
    kind: 'lines',
    longest: 1000,
    typing: { autoCapitalize: 'sentences' },
  }),
  written('addressLineOne', 'Address line 1 *', 'Please enter valid Address.', words),
  { name: 'addressLineTwo', label: 'Address line 2', ...words },
];

/**
 * Raises the first letter of each word and leaves the rest: 'old age home' becomes 'Old Age Home',
 * and 'NGO trust' becomes 'NGO Trust'. The space before a letter is part of the match, so it is
 * put back unchanged.
 */
const capitals = (text: string) =>
  text.replace(/(^|\s)\S/g, (beginning) => beginning.toUpperCase());

/** The field for the type of the NGO, with numbered options. `typeOf` finds the type with an id. */
function useTypes() {
  const { data, failed, reload } = useLoad(NGO_TYPES);
  // null means that there are no options yet, unlike an empty list. The number comes from the
  // position, so the first type reads "1. ...", while `short` goes without it. The choice is kept
  // by id, so a new order on the server doesn't alter it.
  const options =
    data?.map(({ id, name }, index) => ({
      id,
      name: `${index + 1}. ${capitals(name)}`,
      short: capitals(name),
    })) ?? null;
  // Gives undefined while the types are loading as well as for an unknown id; the field reports a
  // fault in both cases.
  const typeOf = (wanted: string) => data?.find(({ id }) => isSame(id, wanted));
  const field: Field = {
    name: 'ngoType',
    label: 'Ngo Type *',
    kind: 'pick',
    searchable: false,
    list: { useOptions: () => ({ options, failed, onRetry: reload }) },
    // The types may not have been loaded yet, although one was chosen on an earlier visit.
    fault: ({ ngoType }) => (typeOf(ngoType) ? undefined : 'Please select valid NGO type.'),
  };
  return { field, typeOf };
}

/** The first half of the registration: the NGO's name, type, contact details and members. */
export function NgoRegistration() {
  const [{ form, dialling, members }, fill] = registration.useAnswers();
  // Merges a change into the form of this render. Two calls from the same render would not add up,
  // because the second starts from the same old form; put such changes into one call.
  const fillForm = (change: Form) => fill({ form: { ...form, ...change } });
  const { field: ngoType, typeOf } = useTypes();
  const countries = useCountries({
    kept: [dialling, (chosen) => fill({ dialling: chosen })],
  });
  const { code, digits } = countries.dialling;
  // This field is built anew on each render, as its filter and its length follow the chosen
  // dialling code. Another code empties the number, since the old one was typed under other rules.
  const phone: Field = {
    name: 'phone',
    label: 'Mobile Number *',
    // If the countries could not be loaded, the field is left out, and with it its fault. That is
    // why `goOn` looks at the countries itself.
    when: () => countries.loading || countries.rows.length > 0,
    // Until the countries are there, its place is empty, so that the fields below don't move.
    kind: countries.loading ? 'content' : undefined,
    content: <View style={fieldPlace} />,
    before: <DiallingCode countries={countries} onChange={() => fillForm({ phone: '' })} />,
    filter: (text) => keptNumber(text, code),
    longest: digits,
    typing: { keyboardType: 'phone-pad', autoComplete: 'tel-national' },
    // The number needs exactly `digits` characters: if that is 10, then 9 are a fault, and
    // `longest` prevents an 11th.
    fault: (given) => (given.phone.length === digits ? undefined : NO_NUMBER),
  };
  const fields = fieldsIn([ngoName, ngoType, phone, ...texts], form);
  // A name that was typed but not yet added is enough; spaces alone are not.
  const hasMember = members.length > 0 || form.member.trim() !== '';
  // The members are not among `fields`, so their fault is added by hand. The name `member` must
  // match the one used with `faults.of` and `faults.goTo` below.
  const faults = useFaults<string>({
    ...faultsIn(fields, form),
    member: hasMember ? undefined : 'Please add atleast one member.',
  });

  function goOn() {
    if (faults.found()) return;
    const type = typeOf(form.ngoType);
    // Until the countries are loaded, there is no field for the number.
    if (countries.rows.length === 0) {
      showToast(NO_NUMBER);
      return void countries.areThere();
    }
    // The fault of `ngoType` has already ruled this out; the check tells TypeScript that `type` is
    // there.
    if (!type) return;
    // Without added members, the typed name becomes the only one: [] and 'Sam' give [{ name: 'Sam'
    // }].
    const names = members.length > 0 ? members : [form.member];
    open('NgoResgistationSubmit', {
      data: {
        input: {
          ngoName: form.ngoName,
          aboutNgo: form.aboutNgo,
          addressLineOne: form.addressLineOne,
          addressLineTwo: form.addressLineTwo,
        },
        memberData: names.map((name) => ({ name })),
        ngoType: type,
        MobileNo: form.phone,
        typeSelected: code,
      },
    });
  }

  // The end of the fields leads on to the members, which stand outside `FormFields`. Members are
  // removed by position and not by name, so of two equal names only the pressed one goes.
  return (
    <DarkPage hasArrow heading="NGO Registration" busy={countries.busy}>
      <Panel wide>
        <Text style={CommonStyle.fontRegular14White}>Please fill out this form</Text>
        <FormFields
          dark
          fields={fields}
          form={form}
          onFill={fillForm}
          faults={faults}
          onEnd={() => faults.goTo('member')}
        />
        <MembersField
          {...faults.of('member')}
          title="Ngo Members *"
          members={members}
          onRemove={(place) => fill({ members: members.filter((_name, at) => at !== place) })}
          typed={form.member}
          onType={(member) => fillForm({ member })}
          onAdd={(name) => fill({ members: [...members, name] })}
        />
      </Panel>
      <WhiteButton title="Next" onPress={goOn} />
    </DarkPage>
  );
}
