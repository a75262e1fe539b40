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

/** Offers the text to other apps. A browser that can't do that copies it instead, and says so. */
export async function shareText(text: string): Promise<'shared' | 'copied'> {
  await Share.share({ message: text });
  return 'shared';
}

/** Offers a picture with a text. A browser that can't do that downloads the one and copies the other. */
export async function sharePicture(picture: SharedPicture): Promise<'shared' | 'copied'> {
  const { address, ...texts } = picture;
  const { default: sheet } = await import('react-native-share');
  const { uri: url } = await localFile(address);
  await sheet.open({ ...texts, url, type: 'image/jpeg', failOnCancel: false });
  return 'shared';
}
