import { useEffect, useState } from 'react';

import type { Id } from '@/core/records/shape';

import type { Watchable } from './stories';

/** An entry of a list: its name and its last index. If the entry disappears, the index says where it was. */
interface Found {
  name: string;
  index: number;
}

interface PageState {
  /**
   * The file that was shown last. It is missing until the page is first shown, which starts with the first
   * file.
   */
  file?: Found;
  /** Increased each time the page starts again from its first file. */
  round: number;
}

interface StoryPlace {
  member: Found;
  /** By the id of the member. */
  pages: Record<string, PageState>;
  /** Members whose pages are still sliding off the screen. */
  leaving: string[];
  /**
   * How many pages were turned. It determines the position of the pages, so that they stay in place when the
   * list changes.
   */
  slot: number;
}

const nameOf = ({ user }: Watchable) => String(user.user_id);
const namesOfFiles = ({ files }: Watchable) => files.map(({ key }) => key);

/** Restarts the pages of some members at their first file. */
const anew = (pages: StoryPlace['pages'], members: string[]): StoryPlace['pages'] => ({
  ...pages,
  ...Object.fromEntries(members.map((name) => [name, { round: (pages[name]?.round ?? 0) + 1 }])),
});

/** The index of an entry. If the entry has disappeared, this is the index of the one that followed it. */
function indexIn(names: string[], { name, index }: Found): number {
  const now = names.indexOf(name);
  return now >= 0 ? now : Math.min(index, names.length - 1);
}

const isHeld = (held: Found | undefined, { name, index }: Found) =>
  held?.name === name && held.index === index;

/**
 * Keeps track of which story is shown, and which file of it. Both stay the same when the list changes.
 * `onEnd` is called after the last story, or when none is left.
 */
export function useStoryPlace(groups: Watchable[], first: Id, onEnd: () => void) {
  const [place, setPlace] = useState<StoryPlace>(() => ({
    member: { name: String(first), index: 0 },
    pages: {},
    leaving: [],
    slot: 0,
  }));
  const index = indexIn(groups.map(nameOf), place.member);
  const group = groups[index];
  const pageOf = (of: Watchable) => place.pages[nameOf(of)] ?? { round: 0 };
  /** The index of the file that a member's page shows. */
  const fileOf = (of: Watchable) => {
    const { file } = pageOf(of);
    return file ? indexIn(namesOfFiles(of), file) : 0;
  };

  useEffect(() => {
    if (!group) onEnd();
  }, [group, onEnd]);

  const withPage = (next: Partial<PageState>): StoryPlace => ({
    ...place,
    pages: { ...place.pages, [nameOf(group)]: { ...pageOf(group), ...next } },
  });
  const fileAt = (at: number): Found => ({ name: namesOfFiles(group)[at], index: at });
  const showFile = (at: number) => setPlace(withPage({ file: fileAt(at) }));

  // Keeps the stored indexes up to date. If the shown story or file disappears, they determine what follows.
  if (group) {
    const member = { name: nameOf(group), index };
    const file = fileAt(fileOf(group));
    if (!isHeld(place.member, member) || !isHeld(pageOf(group).file, file)) {
      setPlace({ ...withPage({ file }), member });
    }
  }

  /** Shows the story of the next or the previous member. After the last one, the viewer ends. */
  const turn = (by: 1 | -1) => {
    const to = groups[index + by];
    if (!to) return by === 1 ? onEnd() : undefined;
    const name = nameOf(to);
    setPlace({
      member: { name, index: index + by },
      pages: anew(place.pages, place.leaving.includes(name) ? [name] : []),
      leaving: [...place.leaving, nameOf(group)],
      slot: place.slot + by,
    });
  };

  return {
    /** The shown page and its neighbours. `slot` is the position of each page, in widths of the screen. */
    pages: groups
      .map((of, at) => ({
        group: of,
        current: fileOf(of),
        round: pageOf(of).round,
        slot: place.slot + at - index,
        isShown: at === index,
      }))
      .slice(Math.max(0, index - 1), index + 2),
    slot: place.slot,
    turn,

    next: () => {
      if (!group) return;
      const at = fileOf(group) + 1;
      if (at < group.files.length) showFile(at);
      else turn(1);
    },

    previous: () => {
      if (!group) return;
      const at = fileOf(group) - 1;
      if (at >= 0) showFile(at);
      else if (index > 0) turn(-1);
      else setPlace(withPage({ round: pageOf(group).round + 1 }));
    },

    /**
     * To be called when the pages have stopped moving. The pages that are no longer visible go back to their
     * first file.
     */
    settle: () =>
      setPlace((now) => ({
        ...now,
        pages: anew(
          now.pages,
          now.leaving.filter((name) => name !== now.member.name),
        ),
        leaving: [],
      })),
  };
}
