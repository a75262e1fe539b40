/*
 * Lists the audience questions with their current answers in red. The rows come from the
 * audienceQuestions table, the codes from the privacy record, and answerTo turns a code into
 * words. A tap passes the question's key to PostProfileDetail, where the answer can be changed.
 */
import { StyleSheet, Text } from 'react-native';

import { Loaded } from '@/components/status/Loaded';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { usePrivacy } from '@/core/hooks/usePrivacy';
import { open } from '@/navigation/open';

import { answerTo, type AudienceQuestion, audienceQuestions } from './audiences';
import { AccSettingCommon } from './components/AccSettingCommon';
import { SettingsPage, SIDE } from './components/SettingsPage';

/**
 * Object.keys is typed as returning plain strings, hence the cast. The order of the entries in the
 * table is the order of the rows, and a question added there gets its row without a change here.
 */
const questions = Object.keys(audienceQuestions) as AudienceQuestion[];

/** The settings for who may see the member's posts and profile, and send friend requests. */
export function PostProfileSetting() {
  const { privacy, failed, reload } = usePrivacy();
  return (
    <SettingsPage title="Privacy Center">
      <Loaded value={privacy} failed={failed} onRetry={reload}>
        {(known) => (
          <>
            <Text role="heading" style={[CommonStyle.fontMedium16Grey, styles.title]}>
              Post and profile settings
            </Text>
            {questions.map((question) => (
              <AccSettingCommon
                key={question}
                title={audienceQuestions[question].title}
                description={answerTo(question, known[question])}
                color="Red"
                onPress={() => open('PostProfileDetail', { question })}
              />
            ))}
          </>
        )}
      </Loaded>
    </SettingsPage>
  );
}

const styles = StyleSheet.create({ title: { marginHorizontal: SIDE } });
