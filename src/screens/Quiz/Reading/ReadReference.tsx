import { useStored } from '@/core/hooks/useStored';
import { open } from '@/navigation/open';

import { getBooks } from '../data';
import { NamesPage } from './components/NamesPage';

/** The books of the Bible. */
export const ReadReference = () => (
  <NamesPage
    title="Books"
    rows={useStored(getBooks)}
    nameOf={({ book_name }) => book_name}
    onPress={(book) => open('ReadReferenceChapters', { data: book })}
  />
);
