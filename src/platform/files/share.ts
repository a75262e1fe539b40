import { Share } from 'react-native';

import { localFile } from './localFile';

export interface SharedPicture {
  /** The address of the JPEG file, on the phone or on a server. */
  address: string;
  title: string;
  message: string;
  /** For mails. */
  subject: string;
}

/** Opens the system's share menu with a text. Browsers without such a menu copy the text instead. */
export async function shareText(text: string): Promise<'shared' | 'copied'> {
  await Share.share({ message: text });
  return 'shared';
}

/**
 * Opens the system's share menu with a picture and a text. Browsers without such a menu download the picture
 * and copy the text instead.
 */
export async function sharePicture(picture: SharedPicture): Promise<'shared' | 'copied'> {
  const { address, ...texts } = picture;
  const { default: sheet } = await import('react-native-share');
  const { uri: url } = await localFile(address);
  await sheet.open({ ...texts, url, type: 'image/jpeg', failOnCancel: false });
  return 'shared';
}
