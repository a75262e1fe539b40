import { storage } from '@/core/storage';

import { prepareAreas } from './screens';

/** Ends when the screens that a start most likely lands on are there; they are fetched at once. */
export const firstArea = storage
  .find('is_login')
  .then((flag) => prepareAreas([flag === 'true' ? 'Feed' : 'Accounts']));
