import { useEffect, useState } from 'react';

import { isFileThere, releaseFile } from '@/platform/files/files';
import type { PickedFile } from '@/platform/picking/pickMedia';

import { sendInPieces } from '../connection/pieces';
import { latestWins } from '../data/latestWins';
import { pickAnyFiles } from '../device/pickFiles';
import { showToast } from '../device/toast';
import type { Id } from '../records/shape';
import { useTask } from './useTask';

const LARGEST = 200 * 1024 * 1024;
const FAILED = 'Something went wrong please try again.';
const WAIT = 'Please wait until the video uploads.';
const UPLOAD = 'Please upload Video.';
const CHANGED = 'This video has changed on your device. Please choose it again.';

interface UploadWay {
  path: string;
  /** The longest video that is accepted, in minutes. The length is rounded to whole minutes. */
  longest?: number;
  /** Lets the member pick from the file folders instead of the gallery, and uploads the video at once. */
  atOnce?: boolean;
  /** Shows a toast if the upload fails, for forms where the upload card may be scrolled away. */
  saysFailure?: boolean;
  /** The form's own message for a missing video. */
  missing?: string;
}

interface Upload {
  video?: PickedFile;
  /** Progress of the upload; 100 only when the server has confirmed the whole video. */
  percent: number;
  mediaId?: Id;
  failure?: string;
}

const NONE: Upload = { percent: 0 };

/** Picks a video and uploads it before its form is sent. The form then only sends the `mediaId`. */
export function useVideoUpload(way: UploadWay) {
  const { path, longest = Infinity, atOnce, saysFailure, missing } = way;
  const [upload, setUpload] = useState(NONE);
  const [choices] = useState(latestWins);
  const { busy, run } = useTask();
  const { video, mediaId } = upload;
  useEffect(() => {
    if (!video) return undefined;
    return () => releaseFile(video.uri);
  }, [video]);

  async function pick() {
    const choice = choices.ask();
    const [chosen] = (await pickAnyFiles({ types: ['video/*'], inFolders: atOnce })).files;
    if (!chosen) return;
    if (Math.round((chosen.length ?? 0) / 60) > longest) {
      return showToast(`Please upload a video under ${longest} minutes.`);
    }
    // It can take a while until a large video is there, and the member may have chosen another one since.
    if (!choice.counts()) return releaseFile(chosen.uri);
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
      if (!isOpen()) return;
      if (await isFileThere(file.uri)) {
        show({ failure: FAILED });
        if (saysFailure) showToast(FAILED);
      } else {
        setUpload(NONE);
        showToast(CHANGED);
      }
    });
  }

  return {
    ...upload,
    busy,
    /** Why the form can't be sent yet; undefined when the video is on the server. */
    missing: mediaId === undefined ? (missing ?? (busy ? WAIT : UPLOAD)) : undefined,
    pick,
    send: () => video && send(video),
    clear: () => setUpload(NONE),
  };
}
