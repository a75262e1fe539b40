import { useStored } from '@/core/hooks/useStored';
import { open } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { getVerses } from '../data';
import { NamesPage } from './components/NamesPage';

/** The verses of a chapter, to read freely. */
export const ReadReferenceVerses = ({ route }: ScreenProps<'ReadReferenceVerses'>) => (
  <NamesPage
    title="Verses"
    rows={useStored(getVerses, route.params.data.id)}
    nameOf={({ name }) => name}
    onPress={(verse) => open('Lecture', { data: verse, onlyReading: true })}
  />
);
