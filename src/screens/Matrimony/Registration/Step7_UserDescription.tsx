import { StyleSheet, Text } from 'react-native';

import { CommonStyle } from '@/components/theme/CommonStyle';
import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { sameLogin } from '@/core/connection/session';
import { endToast } from '@/core/device/toast';
import { useSending } from '@/core/hooks/useSubmit';
import { open } from '@/navigation/open';
import type { Field } from '@/shared/forms/fields';

import { hasMatrimonyProfile, showAsCreated } from '../data';
import { profileForm, registration } from './answers';
import { ProfileStep } from './ProfileStep';

const LONGEST = 4000;

const questions: Field[] = [
  {
    name: 'my_self_desc',
    label: 'Enter Description...',
    kind: 'lines',
    tall: true,
    longest: LONGEST,
    typing: { autoCapitalize: 'sentences' },
    fault: ({ my_self_desc }) =>
      my_self_desc.trim() ? undefined : 'Please enter Profile Description.',
  },
];

/** The last question, with which everything goes to the server. */
export function Step7_UserDescription() {
  const [answers, fill] = registration.useAnswers();
  const { busy, send } = useSending();

  /** Says whether the profile is there. It can be although no answer came, and a second one is refused. */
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
    // It may say that there was no answer.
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
