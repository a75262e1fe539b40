import { versionDeviceType } from '@/platform/device';

import { ManageData } from './ManageData';
import { askVersion } from './request';

/** What the server says of this version of the app, asked as soon as this file is read; null: no answer. */
export const versionReply = askVersion<{ isUpdate?: string }>({
  version: ManageData.CURRENT_APP_VERSION,
  device_type: versionDeviceType,
}).catch(() => null);
