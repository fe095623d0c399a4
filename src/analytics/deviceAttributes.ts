import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Paths } from 'expo-file-system';
import { Dimensions, PixelRatio, Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { appVersion, buildNumber } from '@/platform/device';
import { installId } from './installId';

const flag = (value: boolean) => (value ? '1' : '0');
const deviceType = () => Device.deviceType && Device.DeviceType[Device.deviceType];
const PLAIN_STATUS_BAR = 24;
/** Browsers would log a warning for each try. */
const disk = (space: 'availableDiskSpace' | 'totalDiskSpace') => (Platform.OS === 'web' ? null : Paths[space]);

type Told = string | number | null;
type Reader = () => Told | Promise<Told>;

const readers: Record<string, Reader> = {
  app_display_name: () => Application.applicationName,
  app_name: () => Application.applicationName,
  brand: () => Device.brand,
  app_version: () => buildNumber,
  bundleId: () => Application.applicationId,
  deviceId: () => Device.modelId,
  device_model: () => Device.modelName,
  device_model_identifier: () => Device.modelId,
  deviceType,
  hasNotch: () => flag(initialWindowMetrics!.insets.top > PLAIN_STATUS_BAR),
  isTablet: () => flag(Device.deviceType === Device.DeviceType.TABLET),
  model: () => Device.modelName,
  readableVersion: () => `${appVersion}.${buildNumber}`,
  os_name: () => Device.osName,
  os_version: () => Device.osVersion,
  version: () => appVersion,
  buildId: () => Device.osBuildId,
  device_identifier_for_vendor: () =>
    Platform.OS === 'android' ? Application.getAndroidId() : Application.getIosIdForVendorAsync(),
  fontScale: () => PixelRatio.getFontScale(),
  freeDiskStorage: () => disk('availableDiskSpace'),
  isEmulator: () => flag(!Device.isDevice),
  isLandscape: () => flag(Dimensions.get('window').width > Dimensions.get('window').height),
  manufacturer: () => Device.manufacturer,
  totalDiskCapacity: () => disk('totalDiskSpace'),
  totalMemory: () => Device.totalMemory,
  type: deviceType,
  device_uid: () => installId('device_uid'),
};

/** All attributes as texts, without those that this device can't tell. */
export async function readDeviceAttributes(): Promise<Record<string, string>> {
  const read = async ([name, reader]: [string, Reader]) => [name, String((await reader()) ?? '')] as const;
  const results = await Promise.allSettled(Object.entries(readers).map(read));
  return Object.fromEntries(
    results.flatMap((result) => (result.status === 'fulfilled' && result.value[1] ? [result.value] : [])),
  );
}
