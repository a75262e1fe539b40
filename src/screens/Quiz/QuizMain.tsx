import { useEffect, useState } from 'react';
import { Text } from 'react-native';

import { CommonStyle } from '@/components/CommonStyle';
import { EmptyState } from '@/components/EmptyState';
import { HeaderIcon } from '@/components/HeaderIcon';
import { ImageAssets } from '@/components/ImageAssets';
import { Loaded } from '@/components/Loaded';
import { Page } from '@/components/Page';
import { TitleWithViewMoreOption } from '@/components/TitleWithViewMoreOption';
import { TopTabs } from '@/components/TopTabs';
import { open } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { ContinueReading } from './components/ContinueReading';
import { NoPreviousQuiz } from './components/NoPreviousQuiz';
import { QuizCard } from './components/QuizCard';
import { QuizList } from './components/QuizList';
import { QuizListItem } from './components/QuizListItem';
import { UpcomingQuizComp } from './components/UpcomingQuizComp';
import { getPreviousQuiz, getQuizListing, getVersesDetails } from './data';
import { dayText } from './dates';
import { useQuizEntry } from './useQuizEntry';
import { useQuizValue } from './useQuizValue';
import { useUnfinished } from './useUnfinished';

const tabs = ['joined', 'upcoming', 'past'] as const;

/** The member's quizzes: those joined, those to join, and those that are over. */
export function QuizMain({ route }: ScreenProps<'QuizMain'>) {
  const { value: listing, failed, reload } = useQuizValue(getQuizListing);
  const { tab, setTab, toUpcoming } = useTab(route.params);
  const { reading, attempt } = useUnfinished(listing);
  const { busy, join, start } = useQuizEntry(attempt);
  useEffect(() => {
    if (getPreviousQuiz.known(1) === null) void getPreviousQuiz(1);
  }, []);

  const openDetails = ({ id }: { id: string | number }) => open('QuizDetails', { id });
  const none = <EmptyState picture={ImageAssets.zeroQuiz} text="No quizzes available." />;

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
      <Loaded
        value={listing}
        failed={failed}
        onRetry={reload}
        failedText="The quizzes could not be loaded."
      >
        {({ quiz, upcoming, previous }) => {
          const isEmpty = quiz.length + upcoming.length + previous.length === 0;
          return (
            <TopTabs
              current={tab}
              onChange={setTab}
              onPress={getQuizListing}
              tabs={[
                {
                  title: 'Joined',
                  page: (
                    <QuizList
                      quizzes={quiz}
                      renderQuiz={(one) => (
                        <UpcomingQuizComp
                          quiz={one}
                          onOpen={() => openDetails(one)}
                          onStart={() => void start(one)}
                        />
                      )}
                      empty={
                        isEmpty ? (
                          none
                        ) : (
                          <NoPreviousQuiz title="No quizzes joined yet." onPress={toUpcoming} />
                        )
                      }
                    />
                  ),
                },
                {
                  title: 'Upcoming',
                  page: (
                    <QuizList
                      quizzes={upcoming}
                      renderQuiz={(one) => (
                        <QuizCard
                          quiz={one}
                          onPress={() => openDetails(one)}
                          action={{ title: 'Join', onPress: () => void join(one) }}
                        >
                          <Text style={CommonStyle.fontRegular13Grey}>
                            Duration : {one.duration} mins
                          </Text>
                          <Text style={CommonStyle.fontRegular13Grey}>
                            Last Enrollment : {dayText(one.enroll_date, 'DD-MM-YYYY')}
                          </Text>
                        </QuizCard>
                      )}
                      empty={none}
                    />
                  ),
                },
                {
                  title: 'Past',
                  page: (
                    <QuizList
                      quizzes={previous}
                      title={
                        <TitleWithViewMoreOption
                          title="Previous Quiz"
                          onOptionPress={() => open('PreviousQuizListing')}
                        />
                      }
                      renderQuiz={(one) => (
                        <QuizListItem
                          quiz={one}
                          onPress={() => open('QuizResult', { quiz_id: one.id })}
                        />
                      )}
                      empty={isEmpty ? none : <NoPreviousQuiz onPress={toUpcoming} />}
                    />
                  ),
                },
              ]}
            />
          );
        }}
      </Loaded>
      {reading && (
        <ContinueReading
          verse={reading}
          onPress={() => {
            void getVersesDetails(reading.verses_id, reading.chapter_id);
            open('Lecture', { data: reading, onlyReading: true });
          }}
        />
      )}
    </Page>
  );
}

/** The tab that is shown. Other screens may ask for one, also while the hub is open. */
function useTab(params: ScreenProps<'QuizMain'>['route']['params']) {
  const [tab, setTab] = useState(tabs.indexOf(params?.openTab ?? 'joined'));
  useEffect(() => {
    if (params?.openTab) setTab(tabs.indexOf(params.openTab));
  }, [params]);
  return { tab, setTab, toUpcoming: () => setTab(tabs.indexOf('upcoming')) };
}
