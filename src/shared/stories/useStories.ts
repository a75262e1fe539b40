import { useEffect, useMemo } from 'react';

import { useSocketEvent } from '@/core/hooks/useSocketEvent';
import { change, Store, useStore } from '@/core/store/Store';
import { followDeeds } from '@/shared/people/actOnPerson';

import {
  addStory,
  askForStories,
  showStoredStories,
  takePosted,
  takeStories,
  watchable,
} from './stories';

/** The stories of the community: those of last time at once, then whatever the chat server tells. */
export function useStories() {
  const member = useStore((state) => state.dashboardReducer.profileData?.data.profile.id);
  const groups = useStore((state) => state.dashboardReducer.stories);
  const own = useStore((state) => state.dashboardReducer.storyAddedByMe);

  useSocketEvent('connect', askForStories);
  useSocketEvent('story_deleted', askForStories);
  useSocketEvent('get_stories_listner', takeStories);
  useSocketEvent('story_posted', takePosted);
  // Whoever is blocked, or is no friend any more, may share stories with others only.
  useEffect(() => followDeeds(askForStories), []);
  useEffect(() => {
    if (member === undefined) return;
    void showStoredStories(member);
    askForStories();
  }, [member]);
  useEffect(() => {
    if (!own) return;
    addStory(own);
    Store.dispatch(change('DASHBOARD_STORY_ADDED_STATE_CHANGE', null));
  }, [own]);

  return { member, groups: useMemo(() => watchable(groups, member), [groups, member]) };
}
