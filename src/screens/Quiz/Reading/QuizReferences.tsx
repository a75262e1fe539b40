/*
 * Lists the verses stored for a quiz's chapter, looked up by chapter and quiz id. A press opens
 * the verse in Lecture with its place in the list and the quiz id.
 */
import { useStored } from '@/core/hooks/useStored';
import { open } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { getVerses } from '../data';
import { NamesPage } from './components/NamesPage';

/** The verses to read before a quiz. */
export function QuizReferences({ route }: ScreenProps<'QuizReferences'>) {
  const { id, chapter_id, chapter_name } = route.params.data;
  return (
    <NamesPage
      title={chapter_name}
      rows={useStored(getVerses, chapter_id, id)}
      nameOf={({ name }) => name}
      onPress={(verse, index) => open('Lecture', { data: verse, index, quiz_id: id })}
    />
  );
}
