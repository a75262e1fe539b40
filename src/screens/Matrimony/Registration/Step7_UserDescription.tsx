import { StyleSheet, Text } from 'react-native';

import { CommonStyle } from '@/components/theme/CommonStyle';
import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { sameLogin } from '@/core/connection/session';
import { endToast } from '@/core/device/toast';
import { useSending } from '@/core/hooks/useSubmit';
import { openFrom } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';
import { written } from '@/shared/forms/fields';

import { hasMatrimonyProfile, showAsCreated } from '../data';
import { profileForm, registration } from './answers';
import { ProfileStep } from './ProfileStep';

const LONGEST = 4000;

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

  /**
   * Creates the profile, and resolves with true if it exists. It may exist even if no answer came, and the
   * server would refuse to create it again.
   */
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
    // A toast may still say that no answer came.
    endToast();
    openFrom(route, registration.after('Step7_UserDescription'));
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
