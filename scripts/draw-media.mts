/**
 * Draws the pictures of the sample data into `server/media/drawn/`. It runs after each install, and does nothing
 * if the recipes in `scripts/media` haven't changed.
 */
import { createHash } from 'node:crypto';
import { mkdir, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import sharp, { type Sharp } from 'sharp';
import {
  certificatesOf,
  coverFile,
  coverNames,
  eventBanner,
  filmNames,
  filmStill,
  flags,
  goods,
  type HelperName,
  helpers,
  helpPictures,
  hobbyIcons,
  hobbyPicture,
  newsPictures,
  portraitOf,
  scenes,
  talentNames,
  talentPicture,
} from '../server/media/index.ts';
import { certificate } from './media/certificates.mts';
import { cover } from './media/covers.mts';
import { men, women } from './media/faces.mts';
import { drawnFilm } from './media/films.mts';
import { flag } from './media/flags.mts';
import { SIDE } from './media/goods/stage.mts';
import { drawnGoods } from './media/goods.mts';
import { drawnHelp } from './media/help.mts';
import { newsDrawings } from './media/news.mts';
import { portrait } from './media/people.mts';
import { eventStage } from './media/scenes/music.mts';
import { drawings } from './media/scenes.mts';
import { picture } from './media/shapes.mts';
import { drawnTalent } from './media/talents.mts';

const server = new URL('../server/', import.meta.url);
const drawn = new URL('media/drawn/', server);
/**
 * The stamp lies inside the folder that it describes, so deleting the folder also deletes the
 * stamp, and the next run draws everything.
 */
const stamp = new URL('recipes.sha1', drawn);

const recipes = await hashOfRecipes();
// A missing stamp reads as an empty text, which never equals a hash, so a first run always draws.
if ((await readFile(stamp, 'utf8').catch(() => '')) !== recipes) {
  // Clearing the folder removes pictures whose recipes are gone. The old stamp goes with them, so
  // a run that breaks off halfway can't pass for a finished one.
  await rm(drawn, { recursive: true, force: true });
  await drawAll();
  // This has to come last: the stamp says that all pictures were written.
  await writeFile(stamp, recipes);
}

async function drawAll() {
  await Promise.all([
    ...Object.keys({ ...women, ...men }).map((name) => save(portrait(name), portraitOf(name))),
    ...scenes.map(async ({ name, image, thumbnail, width, height }) => {
      // Each scene is turned from SVG into pixels once, and both sizes are made from these. The
      // PNG in between is never stored, so it is compressed only lightly to save time.
      const pixels = await sharp(
        Buffer.from(picture(width, height, ...drawings[name](width, height))),
      )
        .png({ compressionLevel: 1 })
        .toBuffer();
      await save(sharp(pixels), image);
      // The thumbnail keeps its proportions and isn't cropped: a scene of 1200 by 800 becomes 300
      // by 200.
      await save(sharp(pixels).resize(300, 300, { fit: 'inside' }), thumbnail);
    }),
    ...coverNames.map((name) => save(cover(name), coverFile(name))),
    ...newsPictures.map(({ name, image }) =>
      save(picture(900, 540, ...newsDrawings[name]()), image),
    ),
    ...filmNames.map((name) => save(drawnFilm(name), filmStill(name))),
    ...talentNames.map((name) => save(drawnTalent(name), talentPicture(name))),
    save(picture(800, 800, ...eventStage(800, 800)), eventBanner),
    ...goods.flatMap(({ name, files }) =>
      files.map((file, i) =>
        save(picture(SIDE, SIDE, drawnGoods[name][i]), `media/drawn/shop/${file}`),
      ),
    ),
    ...helpPictures.map(({ name, image }) => save(picture(960, 640, ...drawnHelp[name]), image)),
    ...(Object.keys(helpers) as HelperName[]).flatMap((helper) =>
      certificatesOf(helper).map(({ kind, image }) => save(certificate(kind, helper), image)),
    ),
    ...flags.map(({ country_code, file }) => save(flag(country_code), `media/drawn/flags/${file}`)),
    ...hobbyIcons.map((icon) => save(sharp(glyphFile(icon), { density: 40 }), hobbyPicture(icon))),
  ]);
}

/**
 * Resolving the icon as a module finds it wherever the package is installed. The result is a URL,
 * but sharp wants a path.
 */
function glyphFile(icon: string): string {
  return fileURLToPath(import.meta.resolve(`@phosphor-icons/core/fill/${icon}-fill.svg`));
}

/** Writes a picture to a file. The drawing is either SVG text or an image. */
async function save(drawing: string | Sharp, file: string) {
  const image = typeof drawing === 'string' ? sharp(Buffer.from(drawing)) : drawing;
  // The ending of the file name alone decides the format, and everything but .jpg is written as
  // PNG.
  const encoded = file.endsWith('.jpg')
    ? image.jpeg({ quality: 82, chromaSubsampling: '4:4:4' })
    : image.png();
  const place = new URL(file, server);
  // Many pictures are saved at the same time, often into the same folder. With `recursive`, a
  // folder that already exists is no error.
  await mkdir(new URL('.', place), { recursive: true });
  await writeFile(place, await encoded.toBuffer());
}

/**
 * Hashes the contents of the list of pictures, this script and all recipes below `scripts/media`.
 * A change to any of them draws all pictures again, not just the one concerned.
 */
async function hashOfRecipes(): Promise<string> {
  const folder = new URL('media/', import.meta.url);
  const recipes = (await readdir(folder, { recursive: true })).filter((name) =>
    name.endsWith('.mts'),
  );
  // The order of the files affects the hash, so the names are sorted instead of relying on the
  // order in which the folder is read.
  const files = [
    new URL('media/index.ts', server),
    new URL(import.meta.url),
    ...recipes.sort().map((name) => new URL(name, folder)),
  ];
  const hash = createHash('sha1');
  for (const file of files) hash.update(await readFile(file));
  return hash.digest('hex');
}
