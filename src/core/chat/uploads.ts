import { useSyncExternalStore } from 'react';

import { type FilePart, isFileThere, releaseFile } from '@/platform/files';
import { isConnected } from '@/platform/network';
import { shrinkPicture } from '@/platform/shrink';

import { ApiList } from '../connection/ApiList';
import { type Answer, ask } from '../connection/request';
import { onLoginEnd } from '../connection/session';
import { number, type Of, record, type Shape, text } from '../records/shape';

/** The file of a message, until it is uploaded. */
export const upload = record({
  /** Files that were picked together have the same one, and are uploaded in one request. */
  pick: text,
  file: record({ uri: text, type: text, name: text, size: number }),
});
export type Upload = Of<typeof upload>;

/** The path of a file on the server, or why it was refused. Neither while it has to wait. */
export type Outcome = { path?: string; reason?: string };

/** The local addresses of uploaded pictures by their paths, so that they needn't be downloaded again. */
export const ownPictures = new Map<string, string>();
onLoginEnd(() => {
  ownPictures.forEach((uri) => releaseFile(uri));
  ownPictures.clear();
});

/** How much of each pick has been uploaded, from 0 to 1. */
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

/** How much of a pick has been uploaded, from 0 to 1; undefined while none is being uploaded. */
export const useProgress = (pick: string) => useSyncExternalStore(follow, () => progress.get(pick));

/** The path of each file, in the order in which they were sent. Each comes in a list of its own. */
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

/** After the end of a login, or without a connection, the files are uploaded later on. */
async function hasToWait({ kind }: Answer) {
  if (kind === 'dropped' || kind === 'loginOver') return true;
  return kind === 'noAnswer' && (await isConnected()) === false;
}

/** The reason for which a message can't be sent again. */
export const FILE_GONE = 'The file is no longer on this device.';

interface PickedUpload extends FilePart {
  isPicture: boolean;
}

/** Uploads the files of one pick, in one request. Gives the outcome of each. */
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

/** A file as it is to be sent; null where it is no longer on the device. */
async function prepare({ uri, type, name, isPicture }: PickedUpload): Promise<FilePart | null> {
  if (!(await isFileThere(uri).catch(() => false))) return null;
  const part = { uri, type, name };
  // An animation would become a still picture.
  return isPicture && type !== 'image/gif' ? shrinkPicture(part) : part;
}

/** Releases what nobody needs after an upload. The member's own pictures are still shown from here. */
function letGo({ uri, isPicture }: PickedUpload, part: FilePart, path: string | undefined) {
  if (part.uri !== uri) releaseFile(part.uri);
  if (path && isPicture) ownPictures.set(path, uri);
  else if (path) releaseFile(uri);
}
