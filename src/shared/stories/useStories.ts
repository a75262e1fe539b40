import { useEffect, useMemo } from 'react';

import { useOwnId } from '@/core/hooks/useOwnId';
import { useSocketEvent } from '@/core/hooks/useSocketEvent';
import { change, useStore } from '@/core/store/Store';
import { followActions } from '@/shared/people/actOnPerson';

import {
  addStory,
  askForStories,
  showStoredStories,
  takePosted,
  takeStories,
  watchable,
} from './stories';

/**
 * The stories of the community. Those that were stored last time are shown until the chat server sends the
 * current ones.
 */
export function useStories() {
  const member = useOwnId();
  const groups = useStore((state) => state.dashboardReducer.stories);
  const own = useStore((state) => state.dashboardReducer.storyAddedByMe);

  useSocketEvent('connect', askForStories);
  useSocketEvent('story_deleted', askForStories);
  useSocketEvent('get_stories_listner', takeStories);
  useSocketEvent('story_posted', takePosted);
  // When the member blocks or befriends somebody, the stories that they may see change too.
  useEffect(() => followActions(askForStories), []);
  useEffect(() => {
    if (member === undefined) return;
    void showStoredStories(member);
    askForStories();
  }, [member]);
  useEffect(() => {
    if (!own) return;
    addStory(own);
    change('DASHBOARD_STORY_ADDED_STATE_CHANGE', null);
  }, [own]);

  return { member, groups: useMemo(() => watchable(groups, member), [groups, member]) };
}
