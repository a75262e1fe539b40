import { useSyncExternalStore } from 'react';

import { type FilePart, isFileThere, releaseFile } from '@/platform/files/files';
import { shrinkPicture } from '@/platform/picking/shrink';
import { isConnected } from '@/platform/system/network';

import { ApiList } from '../connection/ApiList';
import { type Answer, ask } from '../connection/request';
import { onLoginEnd } from '../connection/session';
import { number, type Of, record, type Shape, text } from '../records/shape';

/** The file of a message, until it is uploaded. */
export const upload = record({
  /** The same for all files that were picked together. They are uploaded in one request. */
  pick: text,
  file: record({ uri: text, type: text, name: text, size: number }),
});
export type Upload = Of<typeof upload>;

/** The path of a file on the server, or the reason for a refusal. Without both, the upload has to wait. */
export type Outcome = { path?: string; reason?: string };

/** The local addresses of uploaded pictures by their paths, so that they aren't downloaded again. */
export const ownPictures = new Map<string, string>();
onLoginEnd(() => {
  ownPictures.forEach((uri) => releaseFile(uri));
  ownPictures.clear();
});

/** The progress of the running uploads from 0 to 1, by `pick`. */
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

/** The progress of an upload from 0 to 1, or undefined if it isn't running. */
export const useProgress = (pick: string) => useSyncExternalStore(follow, () => progress.get(pick));

/** The paths of the files, in the order in which these were sent. Each path is in a list of its own. */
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
  if (await hasToWait(answer)) return files.map(() => ({}));
  const reason = answer.kind === 'refused' ? answer.reply.message : 'It could not be uploaded.';
  return files.map(() => ({ reason }));
}

/** After the end of the login, and without a connection, the files have to be uploaded later. */
async function hasToWait({ kind }: Answer) {
  if (kind === 'dropped' || kind === 'loginOver') return true;
  return kind === 'noAnswer' && (await isConnected()) === false;
}

/** A message that was refused for this reason can't be sent again. */
export const FILE_GONE = 'The file is no longer on this device.';

interface PickedUpload extends FilePart {
  isPicture: boolean;
}

/** Uploads files that were picked together in one request. Resolves to the outcome for each. */
export async function uploadFiles(pick: string, files: PickedUpload[]): Promise<Outcome[]> {
  show(pick, 0);
  const parts = await Promise.all(files.map(prepare));
  const sent = parts.filter((part) => part !== null);
  const outcomes = sent.length > 0 ? await send(pick, sent) : [];
  show(pick);
  return files.map((file, index) => {
    const part = parts[index];
    if (!part) return { reason: FILE_GONE };
    const outcome = outcomes[sent.indexOf(part)];
    letGo(file, part, outcome.path);
    return outcome;
  });
}

/** Prepares a file for the upload. Resolves to null if it is no longer on the device. */
async function prepare({ uri, type, name, isPicture }: PickedUpload): Promise<FilePart | null> {
  if (!(await isFileThere(uri).catch(() => false))) return null;
  const part = { uri, type, name };
  // Shrinking would make a still picture of an animation.
  return isPicture && type !== 'image/gif' ? shrinkPicture(part) : part;
}

/** Releases files that aren't needed after an upload. The conversation still shows the uploaded pictures. */
function letGo({ uri, isPicture }: PickedUpload, part: FilePart, path: string | undefined) {
  if (part.uri !== uri) releaseFile(part.uri);
  if (path && isPicture) ownPictures.set(path, uri);
  else if (path) releaseFile(uri);
}
