import { useState } from 'react';

import { showToast } from '@/core/device/toast';
import { useVideoUpload } from '@/core/hooks/useVideoUpload';
import { replaceScreen } from '@/navigation/open';
import { type Field, fieldsIn, type Form } from '@/shared/forms/fields';
import { FormStep } from '@/shared/forms/FormStep';
import { useAddOnce } from '@/shared/uploads/useAddOnce';
import { VideoUploadCard } from '@/shared/uploads/VideoUploadCard';

import { uploadedIds } from '../data';

const FIRST_VERSION = 'Your video was sent in with the details that you entered first.';

interface VideoFormProps {
  route: { key: string };
  heading: string;
  questions: Field[];
  /** Values that are sent together with the answers. */
  known?: Form;
  /** The field for the video, below the questions, and how the video is uploaded. */
  upload: Parameters<typeof useVideoUpload>[0] & Pick<Field, 'label' | 'when'>;
  path: string;
  /** Adds a second button, which sends the form and empties it for the next video. */
  isOneOfSeveral?: boolean;
  /** Called after the form was sent. By default, `SuccessScreen` opens. */
  onSent?: (data: unknown) => void;
}

/** A form with which a member uploads a video and its details. */
export function VideoForm({
  route,
  heading,
  questions,
  known,
  upload: { label, when, ...way },
  path,
  isOneOfSeveral = false,
  onSent = () => replaceScreen(route, 'SuccessScreen'),
}: VideoFormProps) {
  const empty: Form = { ...Object.fromEntries(questions.map(({ name }) => [name, ''])), ...known };
  const [form, setForm] = useState(empty);
  const upload = useVideoUpload(way);
  const { busy, submit } = useAddOnce(uploadedIds, FIRST_VERSION);
  const video: Field = {
    name: 'media_id',
    label,
    kind: 'content',
    content: <VideoUploadCard title={label} upload={upload} />,
    when,
    fault: () => upload.missing,
  };

  /** Sends the form, which keeps its answers if the server refuses them. */
  const send = (goOn: (data: unknown, isEarlier?: boolean) => void) => async () => {
    const { title, content_type, ...texts } = form;
    const fields = { title, media_id: upload.mediaId, ...texts, content_type };
    const answer = await submit(path, fields);
    if (answer?.kind === 'done') goOn(answer.data, answer.isEarlier);
  };

  const addNext = send((_data, isEarlier) => {
    setForm(empty);
    upload.clear();
    if (!isEarlier) showToast('Episode uploaded successfully.');
  });

  return (
    <FormStep
      title={heading}
      heading="Please fill out this form"
      fields={fieldsIn([...questions, video], form)}
      form={form}
      onFill={(change) => setForm((before) => ({ ...before, ...change }))}
      button="Submit"
      buttonBelow
      onDone={send(onSent)}
      other={isOneOfSeveral ? { button: 'Add Next Video', onDone: addNext } : undefined}
      busy={busy}
    />
  );
}
