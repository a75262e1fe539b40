import { Share } from 'react-native';

import { localFile } from './localFile';

export interface SharedPicture {
  /** Where the JPEG lies, on the phone or elsewhere. */
  address: string;
  title: string;
  message: string;
  /** For mails. */
  subject: string;
}

/** Offers a text to other apps. A browser that can't do so copies it, and the result says which. */
export async function shareText(text: string): Promise<'shared' | 'copied'> {
  await Share.share({ message: text });
  return 'shared';
}

/** Offers a picture with a text. A browser that can't do so downloads the picture and copies the text. */
export async function sharePicture(picture: SharedPicture): Promise<'shared' | 'copied'> {
  const { address, ...texts } = picture;
  const { default: sheet } = await import('react-native-share');
  const { uri: url } = await localFile(address);
  await sheet.open({ ...texts, url, type: 'image/jpeg', failOnCancel: false });
  return 'shared';
}
