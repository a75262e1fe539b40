/*
 * Lets the member answer the one audience question named in the route. The stored answer comes
 * from usePrivacy, the texts from audienceQuestions. A tap on a chip changes local state only;
 * Save sends the code and closes the screen on success.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ChoiceChips } from '@/components/form/ChoiceChips';
import { ButtonComp } from '@/components/press/ButtonComp';
import { Loaded } from '@/components/status/Loaded';
import { savePrivacy } from '@/core/data/privacy';
import { usePrivacy } from '@/core/hooks/usePrivacy';
import { useTask } from '@/core/hooks/useTask';
import { closeScreen } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { audienceQuestions } from './audiences';
import { SettingsPage, SIDE } from './components/SettingsPage';

/** A page with one privacy question and its answers. */
export function PostProfileDetail({ route }: ScreenProps<'PostProfileDetail'>) {
  const { question } = route.params;
  const { heading, choices } = audienceQuestions[question];
  const { privacy, failed, reload } = usePrivacy();
  // Stays undefined until a chip is tapped, so the stored answer is the one shown as selected.
  const [chosen, choose] = useState<string>();
  const { busy, run } = useTask();

  async function save() {
    // A tapped chip gives a string, so '3' becomes 3 here; without a tap the stored code is sent
    // again. Save is rendered only once privacy exists, which keeps Number from turning undefined
    // into NaN.
    const code = Number(chosen ?? privacy?.[question]);
    const answer = await run(() => savePrivacy(question, code));
    if (answer?.kind === 'done') closeScreen(route);
  }

  return (
    <SettingsPage
      title="Privacy"
      busy={busy}
      footer={privacy && <ButtonComp title="Save" onPress={() => void save()} />}
    >
      <Loaded value={privacy} failed={failed} onRetry={reload}>
        {(known) => (
          <View style={{ marginHorizontal: SIDE }}>
            <ChoiceChips
              wide
              title={heading}
              choices={choices}
              value={chosen ?? known[question]}
              onChange={choose}
            />
          </View>
        )}
      </Loaded>
    </SettingsPage>
  );
}
