import { useEffect, useState } from 'react';

import { releaseFile } from '@/platform/files';
import { type PickedFile, pickMedia } from '@/platform/pickMedia';

import { sendInPieces } from '../connection/pieces';
import { showToast } from '../device/toast';
import type { Id } from '../records/shape';
import { useTask } from './useTask';

const LARGEST = 200 * 1024 * 1024;
const FAILED = 'Something went wrong please try again.';
const WAIT = 'Please wait until the video uploads.';
const UPLOAD = 'Please upload Video.';

interface UploadWay {
  path: string;
  /** In whole minutes; half a minute more still passes. */
  longest?: number;
  /** Picks the video from the folders, not from the gallery, and sends it at once. */
  atOnce?: boolean;
  /** Says in a toast too that it has failed: the card may be out of sight. */
  saysFailure?: boolean;
  /** Says in the form's own words that its video isn't there. */
  missing?: string;
}

interface Upload {
  video?: PickedFile;
  /** 100 only once the server has the whole video. */
  percent: number;
  mediaId?: Id;
  failure?: string;
}

const NONE: Upload = { percent: 0 };

/** The video of a form, which goes to the server ahead of it. */
export function useVideoUpload(way: UploadWay) {
  const { path, longest = Infinity, atOnce, saysFailure, missing } = way;
  const [upload, setUpload] = useState(NONE);
  const { busy, run } = useTask();
  const { video, mediaId } = upload;
  useEffect(() => {
    if (!video) return undefined;
    return () => releaseFile(video.uri);
  }, [video]);

  async function pick() {
    const [chosen] = (await pickMedia({ types: ['video/*'], inFolders: atOnce })).files;
    if (!chosen) return;
    if (Math.round((chosen.length ?? 0) / 60) > longest) {
      return showToast(`Please upload a video under ${longest} minutes.`);
    }
    setUpload({ ...NONE, video: chosen });
    if (atOnce) send(chosen);
  }

  function send(file: PickedFile) {
    if (file.size > LARGEST) return showToast('File size exceeds 200 MB limit.');
    if (!file.type.startsWith('video/')) {
      return showToast('Invalid file type. Only video allowed.');
    }
    void run(async (isOpen) => {
      const show = (change: Partial<Upload>) => setUpload({ ...NONE, video: file, ...change });
      show({});
      const id = await sendInPieces({
        path,
        file,
        mediaType: atOnce ? file.type : 'video',
        onProgress: (part) => show({ percent: Math.min(99, Math.ceil(part * 100)) }),
      }).catch(() => undefined);
      if (id !== undefined) return show({ percent: 100, mediaId: id });
      show({ failure: FAILED });
      if (saysFailure && isOpen()) showToast(FAILED);
    });
  }

  return {
    ...upload,
    busy,
    /** What keeps the form from being sent, if anything. */
    missing: mediaId === undefined ? (missing ?? (busy ? WAIT : UPLOAD)) : undefined,
    pick,
    send: () => video && send(video),
    clear: () => setUpload(NONE),
  };
}
