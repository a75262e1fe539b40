import { useEffect, useState } from 'react';

import type { Id } from '@/core/records/shape';

import type { Watchable } from './stories';

/** Something of a list by its name, and where it stood, should it go. */
interface Found {
  name: string;
  index: number;
}

interface PageState {
  /** The shown file; the first one of a page that wasn't shown yet. */
  file?: Found;
  /** How often the page has begun anew. */
  round: number;
}

interface StoryPlace {
  member: Found;
  /** By member. */
  pages: Record<string, PageState>;
  /** Whose pages are just leaving the screen. */
  leaving: string[];
  /** Counts the pages that were turned, so that nothing moves when the list changes. */
  slot: number;
}

const nameOf = ({ user }: Watchable) => String(user.user_id);
const namesOfFiles = ({ files }: Watchable) => files.map(({ key }) => key);

/** Lets the pages of some members begin with their first file. */
const anew = (pages: StoryPlace['pages'], members: string[]): StoryPlace['pages'] => ({
  ...pages,
  ...Object.fromEntries(members.map((name) => [name, { round: (pages[name]?.round ?? 0) + 1 }])),
});

/** Where something is now. Once it has gone, what stood behind it takes its place. */
function indexIn(names: string[], { name, index }: Found): number {
  const now = names.indexOf(name);
  return now >= 0 ? now : Math.min(index, names.length - 1);
}

const isHeld = (held: Found | undefined, { name, index }: Found) =>
  held?.name === name && held.index === index;

/**
 * Which file of which member is shown. It stays when the list changes meanwhile. `onEnd` is called when
 * nothing follows, or nothing is left.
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

  // Others may come before what is shown, or it may go: each time it is known where it stood last.
  if (group) {
    const member = { name: nameOf(group), index };
    const file = fileAt(fileOf(group));
    if (!isHeld(place.member, member) || !isHeld(pageOf(group).file, file)) {
      setPlace({ ...withPage({ file }), member });
    }
  }

  /** Turns to the next member or to the one before. After the last it is over, before the first it stays. */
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
    /** The shown page and its neighbours, each with its place among all that were turned. */
    pages: groups
      .map((of, at) => ({
        group: of,
        file: fileOf(of),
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

    /** The pages are at rest. Those that have left the screen begin anew, unseen. */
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
