import type { ReactNode } from 'react';

import { PictureField } from '@/components/form/PictureField';
import { usePictures } from '@/components/form/usePictures';
import { isSignedIn } from '@/core/connection/session';
import type { Busy } from '@/core/hooks/useSubmit';
import type { SentRequest } from '@/core/records/requests';
import type { Form } from '@/shared/forms/fields';
import { FormStep } from '@/shared/forms/FormStep';
import { useDraft } from '@/shared/forms/useDraft';

import { requestFields } from '../requestFields';

const MOST_PICTURES = 5;

interface RequestPageProps {
  title: string;
  text: string;
  /** Adds the fields for the contacts of the person. */
  hasContact?: boolean;
  busy: Busy;
  /** The popup from `useRequest`. */
  card: ReactNode;
  onSend: (request: SentRequest) => void;
}

/**
 * The form in which a member or a visitor writes to the community. The answers are kept until they are sent.
 */
export function RequestPage({ hasContact = false, busy, card, onSend, ...page }: RequestPageProps) {
  const fields = requestFields({ isMember: isSignedIn(), hasContact });
  const [form, fill] = useDraft<Form>(Object.fromEntries(fields.map(({ name }) => [name, ''])));
  const pictures = usePictures({
    most: MOST_PICTURES,
    tooMany: `Maximum images upload limit is ${MOST_PICTURES}.`,
  });

  function send() {
    const texts = Object.entries(form).map(([name, typed]) => [name, typed.trim()]);
    onSend({ ...Object.fromEntries(texts), 'image[]': pictures.pictures });
  }

  return (
    <>
      <FormStep
        {...page}
        fields={fields}
        form={form}
        onFill={fill}
        button="Submit"
        onDone={send}
        busy={busy || pictures.busy}
      >
        <PictureField title="Images" name="picture" {...pictures} />
      </FormStep>
      {card}
    </>
  );
}
