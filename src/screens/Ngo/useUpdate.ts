import { useRef, useState } from 'react';

import { usePictures } from '@/components/form/usePictures';
import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import { useSending } from '@/core/hooks/useSubmit';
import type { NgoProfile } from '@/core/records/ngo';
import { type Id, isSame } from '@/core/records/shape';
import type { FilePart } from '@/platform/files/files';

import { numbered } from './pictureNames';

function fail() {
  showToast('Something went wrong please try again');
  return false;
}

const newIn = <Row extends { id: Id }>(now: Row[], before: Row[]) =>
  now.filter(({ id }) => !before.some((one) => isSame(one.id, id)));

type Texts = Pick<
  NgoProfile,
  'about' | 'fund_taken' | 'fund_given' | 'address1' | 'address2' | 'phone' | 'country_code'
>;

/** The texts to send: those that the member has changed, and the latest ones of the server for all others. */
const changedIn = (now: Texts, shown: Texts, texts: Texts) =>
  Object.fromEntries(
    (Object.keys(texts) as (keyof Texts)[]).map((name) => [
      name,
      texts[name] === shown[name] ? now[name] : texts[name],
    ]),
  );

/**
 * Keeps the new members and pictures of an NGO, and saves them together with all other changes. Nothing is
 * added twice, even if an answer gets lost.
 */
export function useUpdate(
  ngo: NgoProfile,
  /** How many pictures can be added. */
  room: number,
  reload: () => Promise<NgoProfile | null>,
) {
  const { busy, send } = useSending();
  const [members, setMembers] = useState<string[]>([]);
  const pictures = usePictures({
    most: room,
    tooMany: (free) => `You can select more ${free} only.`,
  });
  /** The NGO as it was before an update that got no answer. */
  const before = useRef<NgoProfile>(undefined);

  /** Removes the new members and pictures that the server has stored since `then`, and returns the others. */
  function dropArrived(now: NgoProfile, then: NgoProfile) {
    const arrivedNames = newIn(now.member, then.member).map(({ name }) => name.trim());
    const missingNames = members.filter((name) => !arrivedNames.includes(name.trim()));
    setMembers(missingNames);
    const arrived = newIn(now.gallery, then.gallery).length;
    pictures.remove(...pictures.pictures.slice(0, arrived).keys());
    return { missingNames, missingPictures: pictures.pictures.slice(arrived) };
  }

  /** Resolves with true if everything was saved. */
  const save = (texts: Texts, cover?: FilePart) =>
    send(async (onProgress) => {
      // The NGO may have been changed on another device.
      const latest = await reload();
      // The last update got no answer. Without the latest NGO, the app can't find out whether it has arrived.
      if (!latest && before.current) return fail();
      const now = latest ?? ngo;
      const { missingNames, missingPictures } = dropArrived(now, before.current ?? now);
      const member = JSON.stringify(missingNames.map((name) => ({ name })));
      const answer = await ask({
        path: ApiList.NGOUPDATE,
        fields: {
          ...changedIn(now, ngo, texts),
          ngo_id: ngo.id,
          member: missingNames.length > 0 ? member : undefined,
          'gallery[]': missingPictures.map(numbered),
          banner: cover && numbered(cover),
        },
        onProgress,
        quiet: true,
      });
      before.current = answer.kind === 'noAnswer' ? now : undefined;
      if (answer.kind === 'noAnswer') return fail();
      if (answer.kind === 'done' || answer.kind === 'refused') showToast(answer.reply.message);
      return answer.kind === 'done';
    });

  return { busy, save, members, setMembers, pictures };
}
