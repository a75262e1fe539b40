import { useRoute } from '@react-navigation/native';

import { pickFiles } from '@/core/device/pickFiles';
import { useTask } from '@/core/hooks/useTask';
import { openFrom } from '@/navigation/open';
import { type FilePart, releaseFile } from '@/platform/files/files';
import { shrinkPicture, shrinkVideo } from '@/platform/picking/shrink';

const WIDEST = 600;

async function shrink(file: FilePart): Promise<FilePart> {
  const isPicture = file.type.startsWith('image/');
  const small = await (isPicture ? shrinkPicture(file, WIDEST) : shrinkVideo(file));
  if (small.uri !== file.uri) releaseFile(file.uri);
  return small;
}

/**
 * Lets the member choose pictures and videos for a story, and opens the page that sends them. `busy` is true
 * while the files are made smaller.
 */
export function useAddStory() {
  const screen = useRoute();
  const { busy, run } = useTask();

  async function addStory() {
    const { files } = await pickFiles({ types: ['video/*', 'image/*'], several: true });
    if (files.length === 0) return;
    const selectedImagesVideo = await run(() => Promise.all(files.map(shrink)));
    if (selectedImagesVideo) openFrom(screen, 'StoryUploadScreen', { selectedImagesVideo });
  }

  return { busy, addStory };
}
