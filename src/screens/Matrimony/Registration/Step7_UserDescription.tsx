import { StyleSheet, Text } from 'react-native';

import { CommonStyle } from '@/components/theme/CommonStyle';
import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { sameLogin } from '@/core/connection/session';
import { endToast } from '@/core/device/toast';
import { useSending } from '@/core/hooks/useSubmit';
import { open } from '@/navigation/open';
import { needed } from '@/shared/forms/fields';

import { hasMatrimonyProfile, showAsCreated } from '../data';
import { profileForm, registration } from './answers';
import { ProfileStep } from './ProfileStep';

const LONGEST = 4000;

const questions = [
  needed('my_self_desc', 'Enter Description...', 'Please enter Profile Description.', {
    kind: 'lines',
    tall: true,
    longest: LONGEST,
    typing: { autoCapitalize: 'sentences' },
  }),
];

/** The last question before the profile is created. */
export function Step7_UserDescription() {
  const [answers, fill] = registration.useAnswers();
  const { busy, send } = useSending();

  /** Resolves with whether the profile exists. It may do so without an answer, and a second one is refused. */
  async function create(onProgress: (done: number) => void) {
    const isSameLogin = sameLogin();
    if (answers.isSent && (await hasMatrimonyProfile())) return true;
    if (!isSameLogin()) return false;
    fill({ isSent: true });
    const fields = profileForm(answers);
    const { kind } = await ask({ path: ApiList.CREATE_MATRI_PROFILE, fields, onProgress });
    if (kind === 'done') showAsCreated(fields);
    return kind === 'done' || (kind === 'noAnswer' && hasMatrimonyProfile());
  }

  async function goOn() {
    if (!(await send(create))) return;
    // The toast may still say that there was no answer.
    endToast();
    open(registration.after('Step7_UserDescription'));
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
