import type { HostInstance } from 'react-native';

import { localFile } from './localFile';

/** Whether the app may add pictures to the phone's photos. Asks for permission first, if needed. */
export async function maySavePictures(): Promise<boolean> {
  const { requestPermissionsAsync } = await import('expo-media-library');
  return (await requestPermissionsAsync(true, [])).granted;
}

/**
 * Takes a picture of a view, and returns the address of the JPEG file. The file is in the app's cache, as
 * other apps can only read it there on Android.
 */
export async function takePicture(view: HostInstance): Promise<string> {
  const [{ File, Paths }, { captureRef }] = await Promise.all([
    import('expo-file-system'),
    import('react-native-view-shot'),
  ]);
  const taken = await captureRef(view, { format: 'jpg', quality: 1, result: 'tmpfile' });
  const picture = new File(Paths.cache, `picture-${Date.now()}.jpg`);
  // On an iPhone this is a path, and on Android an address.
  await new File(taken.replace(/^\//, 'file:///')).move(picture, { overwrite: true });
  return picture.uri;
}

/** Adds a picture to the phone's photos, with a new name if one is given. Returns the address of the file. */
export async function savePicture(address: string, name?: string): Promise<string> {
  const [{ File }, { Asset }] = await Promise.all([
    import('expo-file-system'),
    import('expo-media-library'),
  ]);
  let picture = await localFile(address);
  if (name) {
    const named = new File(picture.parentDirectory, name);
    await picture.copy(named, { overwrite: true });
    picture = named;
  }
  await Asset.create(picture.uri);
  return picture.uri;
}
