/*
 * Collects the work details, funds and pictures of an NGO and submits them together with the data
 * the route brought along. The answers live in the shared registration store: the questions and
 * the picture fields all write to it through fill, and this component keeps no copy. Submit runs
 * send, which checks the required pictures, joins route data and answers with registrationForm and
 * passes the result to register. Only an answer of kind "done" restarts the store and leaves the
 * screen.
 */
import { Text } from 'react-native';

import { PictureField } from '@/components/form/PictureField';
import { usePictures } from '@/components/form/usePictures';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { pickFiles } from '@/core/device/pickFiles';
import { showToast } from '@/core/device/toast';
import { openFrom, replaceScreen } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';
import type { FilePart } from '@/platform/files/files';
import { type Field, written } from '@/shared/forms/fields';
import { FormStep } from '@/shared/forms/FormStep';

import { CoverField } from './components/CoverField';
import { registration, registrationForm } from './registration';
import { useRegister } from './useRegister';

/**
 * Compared with a single pick, not with the total: 14 pictures plus a pick of 15 passes, while a
 * pick of 16 is refused.
 */
const MOST_AT_ONCE = 15;

const amount: Partial<Field> = {
  placeholder: 'Amount',
  before: <Text style={CommonStyle.fontMedium15White}>$</Text>,
  longest: 40,
  typing: { keyboardType: 'phone-pad' },
};

const questions = [
  written('ngoWorkDetails', 'NGO Work *', "Please enter valid NGO work detail's.", {
    placeholder: 'Enter details',
    kind: 'lines',
    longest: 2000,
    typing: { autoCapitalize: 'sentences' },
  }),
  written('fundTaken', 'Funds Taken *', 'Please enter taken amount.', amount),
  written('fundGiven', 'Funds Given *', 'Please enter given amount.', amount),
];

/** The pictures of a field. The member can add any number, but only 15 at a time. */
function useChosenPictures(kept: FilePart[], change: (pictures: FilePart[]) => void) {
  // The pair gives usePictures the current list and the way to store the next one, so the pictures
  // stay in the caller's answers.
  const { busy, pictures, add, remove } = usePictures({ kept: [kept, change] });
  const choose = async () => {
    // Too large a pick is dropped whole; its first 15 pictures are not taken.
    const { files } = await pickFiles({ types: ['image/*'], several: true });
    if (files.length > MOST_AT_ONCE) showToast("Selecte upto 15 image's only");
    else await add(files);
  };
  // busy is kept apart because field is spread straight onto a PictureField.
  return { busy, field: { pictures, add: choose, remove } };
}

/** The second half of the registration: the NGO's work and pictures. It sends the whole form. */
export function NgoResgistationSubmit({ route }: ScreenProps<'NgoResgistationSubmit'>) {
  const { data } = route.params;
  const [answers, fill] = registration.useAnswers();
  const { form, certificates, cover, gallery } = answers;
  const certificateField = useChosenPictures(certificates, (next) => fill({ certificates: next }));
  const galleryField = useChosenPictures(gallery, (next) => fill({ gallery: next }));
  const { busy, register } = useRegister();

  // The checks run from top to bottom and stop at the first gap, so the member sees one message at
  // a time.
  async function send() {
    if (certificates.length === 0) return showToast('Please upload NGO Certificate/License.');
    if (!cover) return showToast('Please upload NGO Logo/Cover Image.');
    if (gallery.length === 0) return showToast("Please upload NGO image's.");
    const answer = await register(registrationForm(data, answers));
    // A missing answer or another kind ends here, which leaves the answers and the screen as they
    // are for another try.
    if (answer?.kind !== 'done') return;
    // Must follow the check above, or a failed sending would cost the member the answers.
    registration.begin();
    // On the home page the member finds the NGO, to change it.
    if (answer.isEarlier) openFrom(route, 'NgoMain');
    else replaceScreen(route, 'NgoFormSuccess');
  }

  return (
    <FormStep
      title="NGO Details"
      fields={questions}
      form={form}
      onFill={(change) => fill({ form: { ...form, ...change } })}
      busy={busy || certificateField.busy || galleryField.busy}
      button="Submit"
      onDone={() => void send()}
      roomy
    >
      <PictureField
        {...certificateField.field}
        title="Upload Certificate/License *"
        name="certificate"
      />
      <CoverField cover={cover} onChange={(next) => fill({ cover: next })} />
      <PictureField {...galleryField.field} title="Upload Ngo pictures *" name="picture" />
    </FormStep>
  );
}
