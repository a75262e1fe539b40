/*
 * Gives everything that useSavedPosts returns for one path to the list, and renders the hook's
 * layer after the list, inside the same page.
 */
import { Page } from '@/components/page/Page';
import { ApiList } from '@/core/connection/ApiList';

import { SavedPostList } from './components/SavedPostList';
import { useSavedPosts } from './useSavedPosts';

/** All posts that the member has saved. */
export function AllRecentSavedPost() {
  const saved = useSavedPosts({ path: ApiList.RECENTALLPOST });
  return (
    <Page title="Most Recent">
      <SavedPostList {...saved} />
      {saved.layer}
    </Page>
  );
}
