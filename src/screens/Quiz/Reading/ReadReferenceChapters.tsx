import { useStored } from '@/core/hooks/useStored';
import { open } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { getChapters } from '../data';
import { NamesPage } from './components/NamesPage';

/** The chapters of a book. */
export const ReadReferenceChapters = ({ route }: ScreenProps<'ReadReferenceChapters'>) => (
  <NamesPage
    title="Chapters"
    rows={useStored(getChapters, route.params.data.id)}
    nameOf={({ chapter_name }) => chapter_name}
    onPress={(chapter) => open('ReadReferenceVerses', { data: chapter })}
  />
);
