/*
 * Shows a verse in one of two modes, chosen by the route. Free reading remembers the verse as the
 * last one read. Reading for a quiz adds a timer, steps through the verses of the chapter, and
 * asks before a running timer is stopped.
 */
import { useEffect, useState } from 'react';

import { Dialog } from '@/components/overlay/Dialog';
import { useBackKey } from '@/core/hooks/useBackKey';
import { useStored } from '@/core/hooks/useStored';
import type { BibleVerse } from '@/core/records/bible';
import type { Id } from '@/core/records/shape';
import { closeScreen } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { getQuizDetails, getVerses } from '../data';
import { ReadingBar } from './components/ReadingBar';
import { ReadingTime } from './components/ReadingTime';
import { VersePage } from './components/VersePage';
import { lastReading } from './lastReading';
import { isReadingDay } from './readingPlan';
import { useReadingTime } from './useReadingTime';

/** A verse to read, either freely or for a quiz. */
export const Lecture = ({ route }: ScreenProps<'Lecture'>) =>
  route.params.onlyReading ? (
    <FreeReading verse={route.params.data} />
  ) : (
    <QuizReading {...route.params} screen={route} />
  );

function FreeReading({ verse }: { verse: BibleVerse }) {
  // Runs again if the screen gets another verse, so the stored one is the verse shown last.
  // `QuizMain` offers it for reading on.
  useEffect(() => {
    const kept = { ...verse, onlyReading: true };
    void lastReading.write(kept);
  }, [verse]);
  return <VersePage verse={verse} />;
}

interface QuizReadingProps {
  data: BibleVerse;
  /** The verse's index in its chapter. */
  index: number;
  quiz_id: Id;
  screen: { key: string };
}

function QuizReading({ data, index, quiz_id, screen }: QuizReadingProps) {
  const { value: details } = useStored(getQuizDetails, quiz_id);
  // Read once, on the first render, so the list can't change under `place`. If no verses are
  // stored, the list is empty and the verse from the route is shown.
  const [verses] = useState(() => getVerses.known(data.chapter_id, quiz_id) ?? []);
  const [place, setPlace] = useState(index);
  const { since, busy, start, stop } = useReadingTime(quiz_id);
  // Holds the reason for the question as well, because the same dialog serves both and the answer
  // leads to different ends.
  const [asking, setAsking] = useState<'to pause' | 'to leave' | null>(null);
  const isReading = since !== null;
  const verse = verses[place] ?? data;

  // Shared by the header and the back key, so neither can skip the question while the timer runs.
  const leave = () => (isReading ? setAsking('to leave') : closeScreen(screen));
  useBackKey(leave);

  // `asking` keeps the value it had when the dialog was drawn, even after `setAsking(null)`, so
  // the last check still works. If stopping fails, a pause leaves the dialog open for another try,
  // while leaving goes ahead.
  async function confirm() {
    const hasEnded = await stop();
    if (hasEnded || asking === 'to leave') setAsking(null);
    // The member can leave even if the server doesn't answer.
    if (asking === 'to leave') closeScreen(screen);
  }

  // A missing handler tells the bar that there is no verse on that side: of 10 verses, place 0 has
  // no previous and place 9 no next. The dialog also depends on `isReading`, so it disappears once
  // the timer has ended.
  return (
    <VersePage
      verse={verse}
      onBack={leave}
      busy={busy}
      time={<ReadingTime since={since} />}
      bar={
        // The last day of the plan may end while the member is reading.
        (isReading || (details && isReadingDay(details.quiz))) && (
          <ReadingBar
            isReading={isReading}
            onPress={() => (isReading ? setAsking('to pause') : start())}
            onPrevious={place > 0 ? () => setPlace(place - 1) : undefined}
            onNext={place < verses.length - 1 ? () => setPlace(place + 1) : undefined}
          />
        )
      }
    >
      {asking && isReading && (
        <Dialog
          title="Stop Reading"
          text="Are you sure, you want to stop reading?"
          onConfirm={() => void confirm()}
          onCancel={() => setAsking(null)}
        />
      )}
    </VersePage>
  );
}
