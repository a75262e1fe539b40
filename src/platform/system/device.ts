import { nativeApplicationVersion } from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

/** The installed version's name, such as "1.0.0". */
export const appVersion: string = nativeApplicationVersion ?? '';

export const platformName: 'android' | 'ios' = Platform.OS === 'ios' ? 'ios' : 'android';

/** The platform's code in requests. */
export const versionDeviceType: '1' | '2' = platformName === 'ios' ? '2' : '1';

/** False on an emulator. */
export const isPhysicalPhone: boolean = Device.isDevice;

export function deviceName(): string {
  return Device.deviceName ?? Device.modelName ?? '';
}
