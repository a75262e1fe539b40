import { maySavePictures } from '@/platform/pictures';
import type { SharedPicture } from '@/platform/share';

import { offerPicture } from '../device/pictures';
import { onShare } from './shareLinks';

/** Offers a text to other apps together with a picture, or alone where the picture's address is "". */
export async function shareWithPicture(picture: SharedPicture) {
  if (!picture.address) return onShare(picture.message);
  if (await maySavePictures().catch(() => false)) await offerPicture(picture);
}
