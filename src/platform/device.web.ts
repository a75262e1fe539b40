import Constants from 'expo-constants';

export const appVersion: string = Constants.expoConfig?.version ?? '';

/** The server knows two platforms; a browser counts as the first. */
export const platformName: 'android' | 'ios' = 'android';
export const versionDeviceType: '1' | '2' = '1';
export const isPhysicalPhone: boolean = false;

export function deviceName(): string {
  return 'Web browser';
}
