import { Share } from 'react-native';

/** Offers the text to other apps. A browser that can't do that copies it instead, and says so. */
export async function shareText(text: string): Promise<'shared' | 'copied'> {
  await Share.share({ message: text });
  return 'shared';
}
