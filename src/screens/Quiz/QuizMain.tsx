import { useEffect, useState } from 'react';

import { HeaderIcon } from '@/components/page/HeaderIcon';
import { Page } from '@/components/page/Page';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Loaded } from '@/components/status/Loaded';
import { useStored } from '@/core/hooks/useStored';
import type { BibleVerse } from '@/core/records/bible';
import { open } from '@/navigation/open';
import type { ParamsOf, ScreenProps } from '@/navigation/routes';

import { quizTabs, QuizTabs } from './components/QuizTabs';
import { UnsentAnswers } from './components/UnsentAnswers';
import { getPreviousQuiz, getQuizListing, getVersesDetails } from './data';
import { ContinueReading } from './Reading/components/ContinueReading';
import { useQuizEntry } from './useQuizEntry';
import { useUnfinished } from './useUnfinished';

/** The home of the Bible quiz: the member's quizzes, and the ways to the Bible. */
export function QuizMain({ route }: ScreenProps<'QuizMain'>) {
  const { value, failed, reload } = useStored(getQuizListing);
  const reading = useUnfinished(value);
  const { busy, join, start } = useQuizEntry();
  const [tab, setTab] = useTab(route.params);
  useEffect(() => {
    if (getPreviousQuiz.known(1) === null) void getPreviousQuiz(1);
  }, []);

  const readOn = (verse: BibleVerse) => {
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

/** The tab that is shown. Other screens may ask for one, also while the hub is open. */
function useTab(params: ParamsOf<'QuizMain'>) {
  const [tab, setTab] = useState(quizTabs.indexOf(params?.openTab ?? 'joined'));
  useEffect(() => {
    if (params?.openTab) setTab(quizTabs.indexOf(params.openTab));
  }, [params]);
  return [tab, setTab] as const;
}
