import { Fragment, type ReactNode, useState } from 'react';
import { Text } from 'react-native';

import { FilteredField } from '@/components/form/FilteredField';
import { leadsTo } from '@/components/form/leadsTo';
import { PictureField } from '@/components/form/PictureField';
import { useFaults } from '@/components/form/useFaults';
import { usePictures } from '@/components/form/usePictures';
import { DarkPage } from '@/components/page/DarkPage';
import { Panel } from '@/components/page/Panel';
import { WhiteButton } from '@/components/press/WhiteButton';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { isSignedIn } from '@/core/connection/session';
import type { Busy } from '@/core/hooks/useSubmit';
import type { SentRequest } from '@/core/records/requests';

import { emptyForm, type FieldName, requestFields } from '../requestFields';

const MOST_PICTURES = 5;

interface RequestPageProps {
  title: string;
  text: string;
  /** Asks also how the person can be reached. */
  hasContact?: boolean;
  busy: Busy;
  /** Takes the place of the form once it has arrived. */
  card: ReactNode;
  onSend: (request: SentRequest) => void;
}

/** Where a member or a visitor writes to the community. All stays as it is until it has arrived. */
export function RequestPage({ title, text, hasContact, busy, card, onSend }: RequestPageProps) {
  const [form, setForm] = useState(emptyForm);
  const pictures = usePictures(MOST_PICTURES, `Maximum images upload limit is ${MOST_PICTURES}.`);
  const names: FieldName[] = [
    // Members are known by name.
    ...(isSignedIn() ? [] : (['full_name'] as const)),
    ...(hasContact ? (['email', 'phone', 'address1', 'address2'] as const) : []),
    'subject',
    'description',
    'video_url',
  ];
  const faults = useFaults(
    Object.fromEntries(names.map((name) => [name, requestFields[name].check?.(form) || undefined])),
  );

  function send() {
    if (faults.found()) return;
    const texts = names.map((name) => [name, form[name].trim()]);
    onSend({ ...Object.fromEntries(texts), 'image[]': pictures.pictures });
  }

  return (
    <>
      <DarkPage hasArrow heading={title} busy={busy || pictures.busy}>
        {!card && (
          <Panel wide>
            <Text style={CommonStyle.fontRegular14White}>{text}</Text>
            {names.map((name, place) => {
              const { title: above, check: _check, ...field } = requestFields[name];
              const next = names[place + 1];
              return (
                <Fragment key={name}>
                  {above && (
                    <Text role="heading" style={CommonStyle.fontMedium15White}>
                      {above}
                    </Text>
                  )}
                  <FilteredField
                    {...faults.of(name)}
                    {...field}
                    {...(next && !field.multiline && leadsTo(() => faults.goTo(next)))}
                    value={form[name]}
                    onChangeText={(typed) => setForm((now) => ({ ...now, [name]: typed }))}
                  />
                </Fragment>
              );
            })}
            <PictureField title="Images" name="picture" {...pictures} />
            <WhiteButton title="Submit" onPress={send} />
          </Panel>
        )}
      </DarkPage>
      {card}
    </>
  );
}
