import type { ReactNode } from 'react';
import { Text } from 'react-native';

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
import { faultsIn, type Form } from '@/shared/forms/fields';
import { FormFields } from '@/shared/forms/FormFields';
import { useDraft } from '@/shared/forms/useDraft';

import { requestFields } from '../requestFields';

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
export function RequestPage({
  title,
  text,
  hasContact = false,
  busy,
  card,
  onSend,
}: RequestPageProps) {
  const fields = requestFields({ isMember: isSignedIn(), hasContact });
  const [form, fill] = useDraft<Form>(Object.fromEntries(fields.map(({ name }) => [name, ''])));
  const faults = useFaults(faultsIn(fields, form));
  const pictures = usePictures(MOST_PICTURES, `Maximum images upload limit is ${MOST_PICTURES}.`);

  function send() {
    if (faults.found()) return;
    const texts = Object.entries(form).map(([name, typed]) => [name, typed.trim()]);
    onSend({ ...Object.fromEntries(texts), 'image[]': pictures.pictures });
  }

  return (
    <>
      <DarkPage hasArrow heading={title} busy={busy || pictures.busy}>
        {!card && (
          <Panel wide>
            <Text style={CommonStyle.fontRegular14White}>{text}</Text>
            <FormFields dark fields={fields} form={form} onFill={fill} faults={faults} />
            <PictureField title="Images" name="picture" {...pictures} />
            <WhiteButton title="Submit" onPress={send} />
          </Panel>
        )}
      </DarkPage>
      {card}
    </>
  );
}
