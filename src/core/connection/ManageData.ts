import type { Socket } from 'socket.io-client';

import { appVersion } from '@/platform/system/device';

import { settings } from './settings';

/** Values that last until the app is closed. Screens aren't rendered again when they change. */
export const ManageData = {
  CURRENT_APP_VERSION: appVersion,
  MD5_CURRENT_APP_VERSION: settings.appToken,
  /** The member's access token, or "" if nobody is signed in. */
  LoginUserAccessToken: '',
  /** For a registration or a forgotten password. Each browser tab has its own. */
  TemporaryToken: '',
  LoginUserID: '' as number | string,
  Socket: null as Socket | null,
};
