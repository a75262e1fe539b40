/*
 * Asks for the description and then creates the profile from the answers of all steps so far.
 * Continue runs `goOn`, which has `create` send the form and opens the next step only if the
 * profile exists. The form of an attempt without an answer is kept in the registration answers, so
 * that a later attempt can take it into account.
 */
import { StyleSheet, Text } from 'react-native';

import { CommonStyle } from '@/components/theme/CommonStyle';
import { ApiList } from '@/core/connection/ApiList';
import { useSending } from '@/core/hooks/useSubmit';
import { openFrom } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';
import { written } from '@/shared/forms/fields';
import { sendOnce } from '@/shared/forms/sendOnce';

import { profileForm, registration } from './answers';
import { hasMatrimonyProfile, showAsCreated } from './created';
import { ProfileStep } from './ProfileStep';

/**
 * Used for both the input limit and the counter below it, so the two can't disagree.
 */
const LONGEST = 4000;
const FIRST_VERSION =
  'Your profile was registered as you first sent it, without your later changes.';

const questions = [
  written('my_self_desc', 'Enter Description...', 'Please enter Profile Description.', {
    kind: 'lines',
    tall: true,
    longest: LONGEST,
    typing: { autoCapitalize: 'sentences' },
  }),
];

/** The last question before the profile is created. */
export function Step7_UserDescription({ route }: ScreenProps<'Step7_UserDescription'>) {
  const [answers, fill] = registration.useAnswers();
  const { busy, send } = useSending();

  /** Creates the profile, and resolves with true if it exists. */
  async function create(onProgress: (done: number) => void) {
    // Built once, so that what is sent and what is shown as created afterwards are the same
    // fields.
    const fields = profileForm(answers);
    const form = { path: ApiList.CREATE_MATRI_PROFILE, fields, onProgress };
    const { kind } = await sendOnce(form, {
      lost: [answers.unanswered, (unanswered) => fill({ unanswered })],
      isThere: hasMatrimonyProfile,
      changedText: FIRST_VERSION,
    });
    // Runs before the next step opens, and only on success, so a failed attempt never looks like a
    // profile.
    if (kind === 'done') showAsCreated(fields);
    return kind === 'done';
  }

  async function goOn() {
    // On failure the member stays on this page with the answers intact, and can press Continue
    // again.
    if (await send(create)) openFrom(route, registration.after('Step7_UserDescription'));
  }

  return (
    <ProfileStep
      name="Step7_UserDescription"
      heading="Add a short description!"
      questions={questions}
      busy={busy}
      onDone={goOn}
    >
      <Text style={[CommonStyle.fontRegular12White, styles.count]}>
        {answers.form.my_self_desc.length} / {LONGEST}
      </Text>
    </ProfileStep>
  );
}

const styles = StyleSheet.create({ count: { textAlign: 'right' } });
