/*
 * Keeps the list of attachments for the post form and carries out adding and removing. Picked
 * files appear at once, and stills for videos follow when they are ready. Addresses and stills are
 * registered for release when the form closes.
 */
import { useState } from 'react';

import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { posts } from '@/core/data/posts';
import { useReleaseOnClose } from '@/core/hooks/useReleaseOnClose';
import { isSame } from '@/core/records/shape';
import { makeStill } from '@/platform/media/stills';

import { type Attachment, ofServer } from './attachments';
import type { OwnPost } from './records';

/** The files of a post that is being written, or edited. */
export function useAttachments(post?: OwnPost) {
  const [files, setFiles] = useState(() => post?.files.map(ofServer) ?? []);

  // Files are matched by key in the latest list. If a video is removed before its still is ready,
  // nothing matches and it doesn't come back.
  const change = ({ key }: Attachment, news: Partial<Attachment>) =>
    setFiles((now) => now.map((file) => (file.key === key ? { ...file, ...news } : file)));
  const drop = ({ key }: Attachment) => setFiles((now) => now.filter((file) => file.key !== key));

  const releaseOnClose = useReleaseOnClose();

  async function showStill(video: Attachment) {
    const picture = await makeStill(video.address);
    releaseOnClose(picture);
    change(video, { picture });
  }

  function add(picked: Attachment[]) {
    picked.forEach(({ address }) => releaseOnClose(address));
    setFiles((now) => [...now, ...picked]);
    for (const file of picked.filter(({ kind }) => kind === 'video')) {
      showStill(file).catch(() => undefined);
    }
  }

  /** A file that the server has is deleted there at once, even if the post isn't saved afterwards. */
  async function remove(file: Attachment) {
    // A file that was just picked, or one in a new post, exists only in this list.
    if (!post || file.part) return drop(file);
    change(file, { leaving: true });
    const answer = await ask({
      path: ApiList.REMOVE_POST_IMAGE,
      fields: { id: file.key, ref_id: post.ref_id },
    });
    // Without a success the file stays and can be removed again.
    if (answer.kind !== 'done') return change(file, { leaving: false });
    drop(file);
    posts.change(post.id, (now) => ({
      ...now,
      files: now.files.filter(({ id }) => !isSame(id, file.key)),
    }));
  }

  return { files, add, remove };
}
