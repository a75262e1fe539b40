import Constants from 'expo-constants';

export const appVersion: string = Constants.expoConfig?.version ?? '';

/** The server knows only phones, and takes a browser for the first of the two. */
export const platformName: 'android' | 'ios' = 'android';
export const versionDeviceType: '1' | '2' = '1';
export const isPhysicalPhone: boolean = false;

export function deviceName(): string {
  return 'Web browser';
}
