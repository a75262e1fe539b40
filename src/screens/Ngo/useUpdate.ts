import { useRef, useState } from 'react';

import { usePictures } from '@/components/form/usePictures';
import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import { useSending } from '@/core/hooks/useSubmit';
import type { NgoProfile } from '@/core/records/ngo';
import { type Id, isSame } from '@/core/records/shape';
import type { FilePart } from '@/platform/files';

import { numbered } from './pictureNames';

const newIn = <Row extends { id: Id }>(now: Row[], before: Row[]) =>
  now.filter(({ id }) => !before.some((one) => isSame(one.id, id)));

type Texts = Pick<
  NgoProfile,
  'about' | 'fund_taken' | 'fund_given' | 'address1' | 'address2' | 'phone' | 'country_code'
>;

/** The texts of an NGO as it is now, but for those that differ from what was shown. */
const changedIn = (now: Texts, shown: Texts, texts: Texts) =>
  Object.fromEntries(
    (Object.keys(texts) as (keyof Texts)[]).map((name) => [
      name,
      texts[name] === shown[name] ? now[name] : texts[name],
    ]),
  );

/**
 * The members and pictures that an NGO is to get, and what sends them with its other changes. None is added
 * twice, also where an answer gets lost.
 */
export function useUpdate(
  ngo: NgoProfile,
  /** For so many more pictures. */
  room: number,
  reload: () => Promise<NgoProfile | null>,
) {
  const { busy, send } = useSending();
  const [members, setMembers] = useState<string[]>([]);
  const pictures = usePictures({
    most: room,
    tooMany: (free) => `You can select more ${free} only.`,
  });
  /** The NGO as it was before an update that may have arrived, though nobody has said so. */
  const before = useRef<NgoProfile>(undefined);

  /** Leaves out what the NGO has got since then. */
  function missingIn(now: NgoProfile, { member, gallery }: NgoProfile) {
    const names = newIn(now.member, member).map(({ name }) => name.trim());
    const missing = members.filter((name) => !names.includes(name.trim()));
    const arrived = newIn(now.gallery, gallery).length;
    setMembers(missing);
    pictures.remove(...pictures.pictures.slice(0, arrived).keys());
    return {
      member: missing.length > 0 ? JSON.stringify(missing.map((name) => ({ name }))) : undefined,
      'gallery[]': pictures.pictures.slice(arrived).map(numbered),
    };
  }

  /** Says whether the server has taken it all. */
  const save = (texts: Texts, cover?: FilePart) =>
    send(async (onProgress) => {
      // Another phone may have changed it since it was shown here.
      const now = (await reload()) ?? (before.current ? null : ngo);
      const answer =
        now &&
        (await ask({
          path: ApiList.NGOUPDATE,
          fields: {
            ...changedIn(now, ngo, texts),
            ngo_id: ngo.id,
            ...missingIn(now, before.current ?? now),
            banner: cover && numbered(cover),
          },
          onProgress,
          quiet: true,
        }));
      if (!answer || answer.kind === 'noAnswer') {
        before.current = now ?? before.current;
        showToast('Something went wrong please try again');
        return false;
      }
      before.current = undefined;
      if (answer.kind === 'done' || answer.kind === 'refused') showToast(answer.reply.message);
      return answer.kind === 'done';
    });

  return { busy, save, members, setMembers, pictures };
}
