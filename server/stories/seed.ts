/*
 * Fills the story table with sample stories when the story area is seeded. Each entry of a fixed
 * list becomes one row, with its author looked up by name and its time counted back from the
 * moment of seeding. Rows are added in list order, which storiesFor relies on to put an author's
 * newest story first.
 */
import { type SceneName, scenes, videos } from '../media/index.ts';
import { sampleNamed } from '../members.ts';
import { MINUTE } from '../times.ts';
import { stories } from './stories.ts';

type Medium = SceneName | 'morning' | 'evening-sea';

/**
 * The authors of the stories, with their files and how many minutes ago each was shared. The oldest come
 * first.
 */
const samples: [author: string, age: number, media: Medium[]][] = [
  ['thomas', 1300, ['wheat-field', 'sheep']],
  ['selma', 1130, ['lighthouse']],
  ['miriam', 960, ['bread-and-cup']],
  ['tobias', 700, ['bell-tower', 'stone-bridge']],
  ['eunice', 430, ['choir', 'stained-glass']],
  ['selma', 310, ['evening-sea', 'harbour']],
  ['naomi', 190, ['flowers']],
  ['daniel', 75, ['guitar', 'campfire', 'starry-night']],
  ['joy', 48, ['balloons']],
  ['luke', 22, ['morning', 'forest-path']],
  ['miriam', 6, ['birthday-cake']],
];

function fileOf(medium: Medium) {
  // The slash and underscore enclose the whole name, so "morning" can't match a longer name that
  // merely contains it.
  const video = videos.find(({ file }) => file.includes(`/${medium}_`));
  if (video) return { uri: video.file, type: 'video/mp4' };
  return { uri: scenes.find(({ name }) => name === medium)!.image, type: 'image/jpeg' };
}

export function seedStories() {
  for (const [name, age, media] of samples) {
    const { id: author } = sampleNamed(name);
    // Stories disappear from the lists after 1440 minutes, so one seeded at age 1300 is shown for
    // another 140.
    const posted = Date.now() - age * MINUTE;
    const files = media.map((medium, index) => ({
      id: `${posted}_${author}_${index}`,
      ...fileOf(medium),
    }));
    stories.add({ author, posted, files });
  }
}
