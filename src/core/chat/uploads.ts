import { useSyncExternalStore } from 'react';

import { type FilePart, isFileThere, releaseFile } from '@/platform/files';
import { isConnected } from '@/platform/network';
import { shrinkPicture } from '@/platform/shrink';

import { ApiList } from '../connection/ApiList';
import { ask } from '../connection/request';
import { onLoginEnd } from '../connection/session';
import { number, type Of, record, type Shape, text } from '../records/shape';

/** A file of a message that the server doesn't have yet. */
export const upload = record({
  /** Those that were picked together go in one request. */
  pick: text,
  file: record({ uri: text, type: text, name: text, size: number }),
});
export type Upload = Of<typeof upload>;

/** Where a file now lies on the server, or why it doesn't; neither where it only has to wait. */
type Outcome = { path?: string; reason?: string };

/** Where pictures lie on this device that it has uploaded itself, by their paths: they needn't come back. */
export const ownPictures = new Map<string, string>();
onLoginEnd(() => ownPictures.clear());

/** What is on its way, from 0 to 1, by the pick. */
const progress = new Map<string, number>();
const followers = new Set<() => void>();

function show(pick: string, done?: number) {
  if (done === undefined) progress.delete(pick);
  else progress.set(pick, done);
  followers.forEach((follower) => follower());
}

function follow(follower: () => void) {
  followers.add(follower);
  return () => void followers.delete(follower);
}

/** How much of an upload is done, from 0 to 1; undefined while it isn't on its way. */
export const useProgress = (pick: string) => useSyncExternalStore(follow, () => progress.get(pick));

/** The path of each file, in the order in which they went out. The server puts each into a list of its own. */
const paths: Shape<(string | undefined)[]> = {
  read: (given) =>
    Array.isArray(given) ? given.map((entry) => text.read([entry].flat()[0])) : undefined,
};

async function send(pick: string, files: FilePart[]): Promise<Outcome[]> {
  const answer = await ask({
    path: ApiList.UPLOAD_CHAT_IMAGE,
    fields: { 'image[]': files },
    reads: paths,
    retry: true,
    quiet: true,
    onProgress: (done) => show(pick, done),
  });
  if (answer.kind === 'done') {
    return files.map((_file, index) =>
      answer.data[index] ? { path: answer.data[index] } : { reason: 'It was not accepted.' },
    );
  }
  // The next login may have taken them up already.
  const isOver = ['dropped', 'loginOver'].includes(answer.kind);
  const isOffline = answer.kind === 'noAnswer' && (await isConnected().catch(() => null)) === false;
  const reason = answer.kind === 'refused' ? answer.reply.message : 'It could not be uploaded.';
  return files.map(() => (isOffline || isOver ? {} : { reason }));
}

/** Why a file can't be sent, now or later. */
export const FILE_GONE = 'The file is no longer on this device.';

/** Sends the files of one pick to the server, in one request. */
export async function uploadFiles(
  pick: string,
  files: (Upload['file'] & { isPicture: boolean })[],
): Promise<Outcome[]> {
  show(pick, 0);
  const there = await Promise.all(files.map(({ uri }) => isFileThere(uri).catch(() => false)));
  const left = files.filter((_file, index) => there[index]);
  const parts = await Promise.all(
    left.map(({ isPicture, uri, type, name }) => {
      const part = { uri, type, name };
      // A moving one would stand still.
      return isPicture && type !== 'image/gif' ? shrinkPicture(part) : part;
    }),
  );
  const outcomes = parts.length > 0 ? await send(pick, parts) : [];
  left.forEach(({ uri, isPicture }, index) => {
    if (parts[index].uri !== uri) releaseFile(parts[index].uri);
    const { path } = outcomes[index];
    if (path && isPicture) ownPictures.set(path, uri);
    else if (path) releaseFile(uri);
  });
  show(pick);
  return there.map((isThere) => (isThere ? outcomes.shift()! : { reason: FILE_GONE }));
}
