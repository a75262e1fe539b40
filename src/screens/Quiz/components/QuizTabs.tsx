/*
 * Builds the pages for joined, upcoming and past quizzes from one listing and hands them to the
 * tabs. The parent owns the selected tab as a number and gets changes through `onTab`, and it also
 * handles joining and starting a quiz. Opening details, results and the full list of previous
 * quizzes is done here by navigation. A page without quizzes points to the upcoming ones if there
 * are quizzes elsewhere in the listing.
 */
import { Text } from 'react-native';

import { TopTabs } from '@/components/list/TopTabs';
import { TitleWithViewMoreOption } from '@/components/page/TitleWithViewMoreOption';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { EmptyState } from '@/components/status/EmptyState';
import { CommonStyle } from '@/components/theme/CommonStyle';
import type { QuizListing, QuizRecord } from '@/core/records/quiz';
import { open } from '@/navigation/open';

import { getQuizListing } from '../data';
import { dayText } from '../dates';
import { NoPreviousQuiz } from './NoPreviousQuiz';
import { QuizCard } from './QuizCard';
import { QuizList } from './QuizList';
import { QuizListItem } from './QuizListItem';
import { UpcomingQuizComp } from './UpcomingQuizComp';

/**
 * The order has to match the `tabs` array passed to `TopTabs`, because a tab is identified by its
 * index alone.
 */
export const quizTabs = ['joined', 'upcoming', 'past'] as const;
/**
 * Looked up by name, so it follows if the order above changes. It is 1 now.
 */
const UPCOMING = quizTabs.indexOf('upcoming');

interface QuizTabsProps {
  listing: QuizListing;
  /**
   * An index into `quizTabs`, so 0 is the joined quizzes.
   */
  tab: number;
  onTab: (tab: number) => void;
  onJoin: (quiz: QuizRecord) => void;
  onStart: (quiz: QuizRecord) => void;
}

/** The three lists on the home screen. Pressing the title of a tab loads them again. */
export function QuizTabs({ listing, tab, onTab, onJoin, onStart }: QuizTabsProps) {
  const { quiz: joined, upcoming, previous } = listing;
  const toUpcoming = () => onTab(UPCOMING);
  const openDetails = ({ id }: QuizRecord) => open('QuizDetails', { id });

  const none = <EmptyState picture={ImageAssets.zeroQuiz} text="No quizzes available." />;
  // Tells an empty page from an empty listing. With 0 joined, 2 upcoming and 0 previous quizzes,
  // the joined page offers the way to the upcoming ones. With 0 in all three, it shows the plain
  // message.
  const hasAny = joined.length + upcoming.length + previous.length > 0;

  const joinedTab = (
    <QuizList
      quizzes={joined}
      renderQuiz={(quiz) => (
        <UpcomingQuizComp
          quiz={quiz}
          onOpen={() => openDetails(quiz)}
          onStart={() => onStart(quiz)}
        />
      )}
      empty={hasAny ? <NoPreviousQuiz title="No quizzes joined yet." onPress={toUpcoming} /> : none}
    />
  );

  // Has no way to another tab when empty, since this is the page the other two lead to.
  const upcomingTab = (
    <QuizList
      quizzes={upcoming}
      renderQuiz={(quiz) => (
        <QuizCard
          quiz={quiz}
          onPress={() => openDetails(quiz)}
          action={{ title: 'Join', onPress: () => onJoin(quiz) }}
        >
          <Text style={CommonStyle.fontRegular13Grey}>Duration : {quiz.duration} mins</Text>
          <Text style={CommonStyle.fontRegular13Grey}>
            Last Enrollment : {dayText(quiz.enroll_date, 'DD-MM-YYYY')}
          </Text>
        </QuizCard>
      )}
      empty={none}
    />
  );

  // The only page with a title, which `QuizList` leaves out when there are no quizzes.
  const pastTab = (
    <QuizList
      quizzes={previous}
      title={
        <TitleWithViewMoreOption
          title="Previous Quiz"
          onOptionPress={() => open('PreviousQuizListing')}
        />
      }
      renderQuiz={(quiz) => (
        <QuizListItem quiz={quiz} onPress={() => open('QuizResult', { quiz_id: quiz.id })} />
      )}
      empty={hasAny ? <NoPreviousQuiz onPress={toUpcoming} /> : none}
    />
  );

  return (
    <TopTabs
      current={tab}
      onChange={onTab}
      onPress={getQuizListing}
      tabs={[
        { title: 'Joined', page: joinedTab },
        { title: 'Upcoming', page: upcomingTab },
        { title: 'Past', page: pastTab },
      ]}
    />
  );
}
