import type { FilePart } from './files';

const MEDIA_TYPES: Record<string, string> = {
  gif: 'image/gif',
  heic: 'image/heic',
  jpeg: 'image/jpeg',
  jpg: 'image/jpeg',
  pdf: 'application/pdf',
  png: 'image/png',
  webp: 'image/webp',
};

/** Phones leave out a name or a media type now and then; the server wants both. */
function filePart(uri: string, givenName?: string | null, givenType?: string): FilePart {
  const name = givenName || uri.slice(uri.lastIndexOf('/') + 1);
  const ending = name.slice(name.lastIndexOf('.') + 1).toLowerCase();
  return { uri, name, type: givenType || (MEDIA_TYPES[ending] ?? 'application/octet-stream') };
}

/** Lets the person choose one file of the given media types, such as "image/*". */
export async function pickDocument(types: string[]): Promise<FilePart | null> {
  const { getDocumentAsync } = await import('expo-document-picker');
  const { assets } = await getDocumentAsync({ type: types });
  const file = assets?.[0];
  return file ? filePart(file.uri, file.name, file.mimeType) : null;
}

/** The system's gallery needs no permission: the app sees only what was chosen, in that order. */
export async function pickPhotos({ several }: { several: boolean }): Promise<FilePart[]> {
  const gallery = await import('expo-image-picker');
  const { assets } = await gallery.launchImageLibraryAsync({
    mediaTypes: ['images'],
    // An iPhone would hand over its own format, which few others can show.
    preferredAssetRepresentationMode:
      gallery.UIImagePickerPreferredAssetRepresentationMode.Compatible,
    quality: 1,
    allowsMultipleSelection: several,
    orderedSelection: several,
  });
  return (assets ?? []).map((photo) => filePart(photo.uri, photo.fileName, photo.mimeType));
}

/** Null when no photo was taken or the camera isn't allowed. A desktop browser offers a file instead. */
export async function takePhoto(): Promise<FilePart | null> {
  const camera = await import('expo-image-picker');
  if (!(await camera.requestCameraPermissionsAsync()).granted) return null;
  const { assets } = await camera.launchCameraAsync({ mediaTypes: ['images'], quality: 1 });
  const photo = assets?.[0];
  return photo ? filePart(photo.uri, photo.fileName, photo.mimeType) : null;
}
