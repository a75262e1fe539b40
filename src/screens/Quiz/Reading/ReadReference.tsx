import { open } from '@/navigation/open';

import { getBooks } from '../data';
import { useQuizValue } from '../useQuizValue';
import { NamesPage } from './components/NamesPage';

/** The books of the Bible. */
export const ReadReference = () => (
  <NamesPage
    title="Books"
    rows={useQuizValue(getBooks)}
    nameOf={({ book_name }) => book_name}
    onPress={(book) => open('ReadReferenceChapters', { data: book })}
  />
);
