import { open } from '@/navigation/open';

import { NamesPage } from './components/NamesPage';
import { getBooks } from './data';
import { useQuizValue } from './useQuizValue';

/** The books of the Bible. */
export const ReadReference = () => (
  <NamesPage
    title="Books"
    rows={useQuizValue(getBooks)}
    nameOf={({ book_name }) => book_name}
    onPress={(book) => open('ReadReferenceChapters', { data: book })}
  />
);
