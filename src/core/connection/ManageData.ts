import type { Socket } from 'socket.io-client';

import { appVersion } from '@/platform/device';

import { settings } from './settings';

/** What belongs to the whole run of the app. Nothing here is stored, and nothing watches it. */
export const ManageData = {
  CURRENT_APP_VERSION: appVersion,
  MD5_CURRENT_APP_VERSION: settings.appToken,
  /** The member's access token, "" while nobody is signed in. */
  LoginUserAccessToken: '',
  /** Of a registration or a forgotten password: each browser tab goes on with its own. */
  TemporaryToken: '',
  LoginUserID: '' as number | string,
  Socket: null as Socket | null,
};
