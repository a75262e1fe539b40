import { deleteKept, keptVideos } from '@/platform/files/keptVideos';
import { inTurn } from '@/platform/system/turns';

import { type Id, id, isAmong, isSame, list, type Of, record, text } from '../records/shape';
import { parsed, storage } from './storage';

/**
 * The storage key of a downloaded video begins with this, and the name of its file follows. An entry without
 * a file is ignored: the download hasn't ended yet, or the file was deleted.
 */
export const DOWNLOADED = 'downloaded ';

/** The owner of a file if it isn't known who has downloaded it. */
const NOBODY = 0;

const note = record({
  /** The id of the video; "" if it isn't known. */
  media_id: text,
  /** The members who have downloaded the video. If there are none, it belongs to the signed-in member. */
  owners: list(id),
});

export interface Download extends Of<typeof note> {
  /** The name of the file. */
  name: string;
}

/** Reads and changes the entries of downloaded videos, one operation after the other. */
export const withDownloads = <Result>(work: () => Promise<Result>) => inTurn('downloads', work);

/** The downloaded videos of all members. */
export async function allDownloads(): Promise<Download[]> {
  const names = await keptVideos();
  const texts = await Promise.all(names.map((name) => storage.read(DOWNLOADED + name)));
  return names.map((name, index) => {
    // Earlier versions stored only the id of the video.
    const earlier = { media_id: texts[index] ?? '', owners: [] };
    return { name, ...(note.read(parsed(texts[index])) ?? earlier) };
  });
}

export const isOwn = ({ owners }: Download, member: Id | undefined) =>
  owners.length === 0 || isAmong(owners, member);

export const noteDownload = ({ name, media_id, owners }: Download) =>
  storage.keep(DOWNLOADED + name, JSON.stringify({ media_id, owners }));

/** Adds a member to the owners of a downloaded video. */
export const shareDownload = (download: Download, member: Id) =>
  noteDownload({
    ...download,
    owners: [...download.owners.filter((owner) => owner !== NOBODY), member],
  });

/** Deletes a member's downloaded video. If others have downloaded it too, the file stays for them. */
export async function deleteDownload(download: Download, member: Id) {
  const owners = download.owners.filter((owner) => !isSame(owner, member));
  if (owners.length > 0) return noteDownload({ ...download, owners });
  await deleteKept(download.name);
  return storage.remove([DOWNLOADED + download.name]);
}

/** Gives videos without an owner to the member whose login ends. Otherwise the next member would see them. */
export const settleDownloads = (member: Id) =>
  withDownloads(async () => {
    const unowned = (await allDownloads()).filter(({ owners }) => owners.length === 0);
    await Promise.all(
      unowned.map((download) => noteDownload({ ...download, owners: [member || NOBODY] })),
    );
  });
