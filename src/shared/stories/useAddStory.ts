import { useTask } from '@/core/hooks/useTask';
import { open } from '@/navigation/open';
import type { FilePart } from '@/platform/files';
import { pickMedia } from '@/platform/pickMedia';
import { shrinkPicture, shrinkVideo } from '@/platform/shrink';

const WIDEST = 600;

const shrink = (file: FilePart) =>
  file.type.startsWith('image/') ? shrinkPicture(file, WIDEST) : shrinkVideo(file);

/**
 * Lets the member choose pictures and videos for a story, and opens the page that sends them. `busy`
 * while they are made smaller.
 */
export function useAddStory() {
  const { busy, run } = useTask();

  async function addStory() {
    const { files } = await pickMedia({ types: ['video/*', 'image/*'], several: true });
    if (files.length === 0) return;
    const selectedImagesVideo = await run(() => Promise.all(files.map(shrink)));
    if (selectedImagesVideo) open('StoryUploadScreen', { selectedImagesVideo });
  }

  return { busy, addStory };
}
