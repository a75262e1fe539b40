import { maySavePictures } from '@/platform/files/pictures';
import type { SharedPicture } from '@/platform/files/share';

import { offerPicture } from '../device/pictures';
import { onShare } from './shareLinks';

/** Opens the system's share menu with a text and a picture, or only the text if the address is "". */
export async function shareWithPicture(picture: SharedPicture) {
  if (!picture.address) return onShare(picture.message);
  if (await maySavePictures().catch(() => false)) await offerPicture(picture);
}
