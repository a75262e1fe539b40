import Constants from 'expo-constants';

export const appVersion: string = Constants.expoConfig?.version ?? '';

/** The server only knows these two, so a browser counts as Android. */
export const platformName: 'android' | 'ios' = 'android';
export const versionDeviceType: '1' | '2' = '1';
export const isPhysicalPhone: boolean = false;

export function deviceName(): string {
  return 'Web browser';
}
