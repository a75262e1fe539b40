import type { Socket } from 'socket.io-client';

import { appVersion } from '@/platform/device';

import { settings } from './settings';

/** What belongs to the whole run of the app. It isn't stored, and screens aren't told when it changes. */
export const ManageData = {
  CURRENT_APP_VERSION: appVersion,
  MD5_CURRENT_APP_VERSION: settings.appToken,
  /** The member's access token, "" while nobody is signed in. */
  LoginUserAccessToken: '',
  /** For a registration or a forgotten password. Each browser tab has its own. */
  TemporaryToken: '',
  LoginUserID: '' as number | string,
  Socket: null as Socket | null,
};
