import type { MediaType } from 'expo-image-picker';

import { deleteFile, type FilePart } from '../files/files';
import { maySavePictures, savePicture } from '../files/pictures';
import { lengthOf } from '../media/clipPlayer';
import { isPickerOpen, openPicker, readAll } from './picking';
import { isSeenByAll } from './pictureTypes';
import { shrinkPicture } from './shrink';

export interface PickedFile extends FilePart {
  /** In bytes. */
  size: number;
  /** The length of a sound or a video, in seconds. */
  length?: number;
  /** A copy of a new photo that still tells its place, for the phone's own gallery. */
  original?: string;
}

export interface Wanted {
  /**
   * Media types such as "image/*". Photos, videos and recordings of these types no longer tell where they were
   * made, and with which device. Without types, any file can be picked, and stays as it is.
   */
  types?: string[];
  /** Opens the file folders, even for pictures and videos. */
  inFolders?: boolean;
  /** Takes a photo instead of looking for a file. */
  camera?: boolean;
  several?: boolean;
  /** Lets the person crop the photo, to this shape or freely. An iPhone only crops to squares. */
  crop?: [width: number, height: number] | 'free';
  /** Called before the chosen files are read, which can take a while. It ends with the promise. */
  onReading?: () => void;
}

export interface Picked {
  /** In the order in which they were chosen. Empty if nothing was chosen. */
  files: PickedFile[];
  /** True if the app isn't allowed to use the camera. */
  denied: boolean;
  /** True if a chosen file can't be read, or if the picker doesn't open. */
  failed: boolean;
}

const albums: Record<string, MediaType> = { 'image/*': 'images', 'video/*': 'videos' };

/** Lets the person choose files: photos and videos from the gallery, all others from the folders. */
export async function pickMedia(wanted: Wanted): Promise<Picked> {
  const nothing = { files: [], denied: false, failed: false };
  try {
    return (await openPicker(() => pick(wanted))) ?? nothing;
  } catch (error) {
    // If a picker has failed to open, phones return this code each time until the app is closed.
    const isInProgress = (error as { code?: string }).code === 'ERR_PICKING_IN_PROGRESS';
    return { ...nothing, failed: !(isInProgress && isPickerOpen()) };
  }
}

async function pick(wanted: Wanted): Promise<Picked> {
  // Phones don't say when the person has chosen.
  wanted.onReading?.();
  const mediaTypes = (wanted.types ?? []).flatMap((type) => albums[type] ?? []);
  const inGallery =
    !wanted.inFolders && mediaTypes.length > 0 && mediaTypes.length === wanted.types?.length;
  if (!inGallery && !wanted.camera) return fromFolders(wanted);

  const picker = await import('expo-image-picker');
  if (wanted.camera && !(await picker.requestCameraPermissionsAsync()).granted) {
    return { files: [], denied: true, failed: false };
  }
  const open = wanted.camera ? picker.launchCameraAsync : picker.launchImageLibraryAsync;
  const { assets } = await open({
    mediaTypes: wanted.camera ? ['images'] : mediaTypes,
    // Otherwise an iPhone gives its own format, which few other devices can show.
    preferredAssetRepresentationMode:
      picker.UIImagePickerPreferredAssetRepresentationMode.Compatible,
    quality: 1,
    allowsEditing: wanted.crop !== undefined,
    aspect: wanted.crop === 'free' ? undefined : wanted.crop,
    allowsMultipleSelection: wanted.several,
    orderedSelection: wanted.several,
  });
  const files = (assets ?? []).map(async ({ uri, fileName, mimeType, fileSize, duration }) => {
    const file = await seenByAll(filePart(uri, fileName, mimeType));
    const size = file.uri === uri && fileSize ? fileSize : await sizeOf(file.uri);
    const original = wanted.camera || wanted.crop ? await copyOf(file.uri) : undefined;
    return { ...file, size, length: duration ? duration / 1000 : undefined, original };
  });
  return readAll(files, wanted);
}

/** Android phones give pictures in whatever format their camera writes. */
async function seenByAll(file: FilePart): Promise<FilePart> {
  if (!file.type.startsWith('image/') || isSeenByAll(file.type)) return file;
  const drawn = await shrinkPicture(file, Infinity);
  return { ...drawn, name: drawn === file ? file.name : file.name.replace(/(\.\w+)?$/, '.jpg') };
}

/** Adds a new photo to the phone's gallery, if the person allows that. */
export async function keepPhoto({ uri, original }: PickedFile) {
  try {
    if (await maySavePictures()) await savePicture(original ?? uri);
    if (original) await deleteFile(original);
  } catch {
    // The photo can be sent even if it isn't in the gallery.
  }
}

async function fromFolders(wanted: Wanted): Promise<Picked> {
  const { types, several } = wanted;
  const { getDocumentAsync } = await import('expo-document-picker');
  const { assets } = await getDocumentAsync({ type: types, multiple: several });
  const files = (assets ?? []).map(async ({ uri, name, mimeType, size }) => {
    const file = filePart(uri, name, mimeType);
    return { ...file, size: size ?? (await sizeOf(uri)), length: await lengthOf(file) };
  });
  return readAll(files, wanted);
}

async function copyOf(uri: string): Promise<string | undefined> {
  try {
    const { File } = await import('expo-file-system');
    const file = new File(uri);
    const copy = new File(file.parentDirectory, `original-${file.name}`);
    await file.copy(copy);
    return copy.uri;
  } catch {
    // The phone may be full.
    return undefined;
  }
}

async function sizeOf(uri: string): Promise<number> {
  const { File } = await import('expo-file-system');
  return new File(uri).size;
}

const typesByEnding: Record<string, string> = {
  gif: 'image/gif',
  heic: 'image/heic',
  jpeg: 'image/jpeg',
  jpg: 'image/jpeg',
  m4a: 'audio/mp4',
  mov: 'video/quicktime',
  mp3: 'audio/mpeg',
  mp4: 'video/mp4',
  pdf: 'application/pdf',
  png: 'image/png',
  webp: 'image/webp',
};

/** The server needs a name and a media type, which phones sometimes leave out. */
function filePart(uri: string, givenName?: string | null, givenType?: string): FilePart {
  const name = givenName || uri.slice(uri.lastIndexOf('/') + 1);
  const ending = name.slice(name.lastIndexOf('.') + 1).toLowerCase();
  return { uri, name, type: givenType || (typesByEnding[ending] ?? 'application/octet-stream') };
}
