import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { HeaderIcon } from '@/components/page/HeaderIcon';
import { Page } from '@/components/page/Page';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Loaded } from '@/components/status/Loaded';
import { useStored } from '@/core/hooks/useStored';
import type { BibleVerse } from '@/core/records/bible';
import type { QuizListing } from '@/core/records/quiz';
import { open } from '@/navigation/open';
import type { ParamsOf, ScreenProps } from '@/navigation/routes';

import { quizTabs, QuizTabs } from './components/QuizTabs';
import { UnsentAnswers } from './components/UnsentAnswers';
import { getPreviousQuiz, getQuizListing, getVersesDetails } from './data';
import { ContinueReading } from './Reading/components/ContinueReading';
import { useLastReading } from './Reading/lastReading';
import { findAttempt } from './unfinishedQuiz';
import { useQuizEntry } from './useQuizEntry';

/** The home screen of the Bible quiz: the member's quizzes, and the links to the Bible. */
export function QuizMain({ route }: ScreenProps<'QuizMain'>) {
  const { value, failed, reload } = useStored(getQuizListing);
  const reading = useLastReading();
  useLostAttempt(value);
  const { busy, join, start } = useQuizEntry();
  const [tab, setTab] = useTab(route.params);
  // Loaded ahead, so that the screen of previous quizzes opens at once.
  useEffect(() => {
    if (getPreviousQuiz.known(1) === null) void getPreviousQuiz(1);
  }, []);

  const readOn = (verse: BibleVerse) => {
    // This only tells the server about it. The verse itself is loaded already.
    void getVersesDetails(verse.verses_id, verse.chapter_id);
    open('Lecture', { data: verse, onlyReading: true });
  };

  return (
    <Page
      title="Bible Quiz"
      busy={busy}
      actions={
        <>
          <HeaderIcon
            picture={ImageAssets.bookIconWithoutBg}
            label="Bible"
            onPress={() => open('ReadReference')}
          />
          <HeaderIcon
            picture={ImageAssets.clockWithoutBg}
            label="Previous quizzes"
            onPress={() => open('PreviousQuizListing')}
          />
        </>
      }
    >
      <UnsentAnswers />
      <Loaded
        value={value}
        failed={failed}
        onRetry={reload}
        failedText="The quizzes could not be loaded."
      >
        {(listing) => (
          <QuizTabs listing={listing} tab={tab} onTab={setTab} onJoin={join} onStart={start} />
        )}
      </Loaded>
      {reading && <ContinueReading verse={reading} onPress={() => readOn(reading)} />}
    </Page>
  );
}

/** Each time the screen is shown, a toast says if an attempt has ended without submitted answers. */
const useLostAttempt = (listing: QuizListing | null) =>
  useFocusEffect(useCallback(() => void findAttempt(listing), [listing]));

/** The selected tab. Other screens can select one, even if this screen is open already. */
function useTab(params: ParamsOf<'QuizMain'>) {
  const [tab, setTab] = useState(quizTabs.indexOf(params?.openTab ?? 'joined'));
  useEffect(() => {
    if (params?.openTab) setTab(quizTabs.indexOf(params.openTab));
  }, [params]);
  return [tab, setTab] as const;
}
