import type { HostInstance } from 'react-native';

import { localFile } from './localFile';

/** Whether pictures may be added to the phone's photos; asks the person where they haven't said. */
export async function maySavePictures(): Promise<boolean> {
  const { requestPermissionsAsync } = await import('expo-media-library');
  return (await requestPermissionsAsync(true, [])).granted;
}

/**
 * Makes a JPEG file of what a view shows, and gives its address. The file lies in the app's cache, from
 * where Android lets other apps read it.
 */
export async function takePicture(view: HostInstance): Promise<string> {
  const [{ File, Paths }, { captureRef }] = await Promise.all([
    import('expo-file-system'),
    import('react-native-view-shot'),
  ]);
  const taken = await captureRef(view, { format: 'jpg', quality: 1, result: 'tmpfile' });
  const picture = new File(Paths.cache, `picture-${Date.now()}.jpg`);
  // An iPhone gives a path, and Android an address.
  await new File(taken.replace(/^\//, 'file:///')).copy(picture, { overwrite: true });
  return picture.uri;
}

/**
 * Adds a picture to the phone's photos, under a new name if one is given. Gives the address of that file.
 */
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
