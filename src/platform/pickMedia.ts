import type { MediaType } from 'expo-image-picker';

import { lengthOf } from './clipPlayer';
import type { FilePart } from './files';
import { maySavePictures, savePicture } from './pictures';
import { isSeenByAll } from './pictureTypes';
import { shrinkPicture } from './shrink';

export interface PickedFile extends FilePart {
  /** In bytes. */
  size: number;
  /** In seconds, of what plays. */
  length?: number;
}

export interface Wanted {
  /** Media types such as "image/*"; any file where they are left out. */
  types?: string[];
  /** Offers the folders also where the gallery has such files. */
  inFolders?: boolean;
  /** Takes a photo instead of looking for a file. */
  camera?: boolean;
  several?: boolean;
  /** Lets the person cut the photo, to this shape such as 16 to 9 or to any; an iPhone cuts squares only. */
  crop?: [width: number, height: number] | 'free';
}

export interface Picked {
  /** In the order chosen; none where the person chose nothing. */
  files: PickedFile[];
  /** True where the app may not use the camera. */
  denied: boolean;
}

const albums: Record<string, MediaType> = { 'image/*': 'images', 'video/*': 'videos' };

/** Lets the person choose files: photos and videos from the gallery, all others from the folders. */
export function pickMedia(wanted: Wanted): Promise<Picked> {
  // A phone rejects the second of two quick presses: its picker is open already.
  return pick(wanted).catch(() => ({ files: [], denied: false }));
}

async function pick(wanted: Wanted): Promise<Picked> {
  const mediaTypes = (wanted.types ?? []).flatMap((type) => albums[type] ?? []);
  const inGallery =
    !wanted.inFolders && mediaTypes.length > 0 && mediaTypes.length === wanted.types?.length;
  if (!inGallery && !wanted.camera) return { files: await fromFolders(wanted), denied: false };

  const picker = await import('expo-image-picker');
  if (wanted.camera && !(await picker.requestCameraPermissionsAsync()).granted) {
    return { files: [], denied: true };
  }
  const open = wanted.camera ? picker.launchCameraAsync : picker.launchImageLibraryAsync;
  const { assets } = await open({
    mediaTypes: wanted.camera ? ['images'] : mediaTypes,
    // An iPhone would hand over its own format, which few others can show.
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
    return { ...file, size, length: duration ? duration / 1000 : undefined };
  });
  return { files: await Promise.all(files), denied: false };
}

/** An Android phone hands over whatever its camera writes. */
async function seenByAll(file: FilePart): Promise<FilePart> {
  if (!file.type.startsWith('image/') || isSeenByAll(file.type)) return file;
  const drawn = await shrinkPicture(file, Infinity);
  return { ...drawn, name: drawn === file ? file.name : file.name.replace(/(\.\w+)?$/, '.jpg') };
}

/** Puts a photo that is used among the phone's own, where the person likes that. */
export async function keepPhoto({ uri }: FilePart) {
  try {
    if (await maySavePictures()) await savePicture(uri);
  } catch {
    // It is used all the same.
  }
}

async function fromFolders({ types, several }: Wanted): Promise<PickedFile[]> {
  const { getDocumentAsync } = await import('expo-document-picker');
  const { assets } = await getDocumentAsync({ type: types, multiple: several });
  const files = (assets ?? []).map(async ({ uri, name, mimeType, size }) => {
    const file = filePart(uri, name, mimeType);
    return { ...file, size: size ?? (await sizeOf(uri)), length: await lengthOf(file) };
  });
  return Promise.all(files);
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

/** Phones leave out a name or a media type now and then; the server wants both. */
function filePart(uri: string, givenName?: string | null, givenType?: string): FilePart {
  const name = givenName || uri.slice(uri.lastIndexOf('/') + 1);
  const ending = name.slice(name.lastIndexOf('.') + 1).toLowerCase();
  return { uri, name, type: givenType || (typesByEnding[ending] ?? 'application/octet-stream') };
}
