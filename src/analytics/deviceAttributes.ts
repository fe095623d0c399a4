/*
 * Collects what the app can tell about the device, the installation and the screen as a flat
 * record of texts. A table pairs each attribute name with a reader, and `readDeviceAttributes`
 * runs them all side by side with the loaded `expo-device` module. Readers may return null, throw
 * or reject; each of these costs only their own attribute.
 */
import * as Application from 'expo-application';
import { Paths } from 'expo-file-system';
import { Dimensions, PixelRatio, Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { appVersion, buildNumber } from '@/platform/device';
import { installId } from './installId';

type Told = string | number | null;
type Reader = (device: typeof import('expo-device')) => Told | Promise<Told>;

const flag = (value: boolean) => (value ? '1' : '0');
/**
 * A numeric enum maps its values back to names, so a tablet gives 'TABLET'; null passes through
 * and is left out later.
 */
const deviceType: Reader = ({ deviceType: type, DeviceType }) => type && DeviceType[type];
const PLAIN_STATUS_BAR = 24;
/** Browsers would log a warning for each try. */
const disk = (space: 'availableDiskSpace' | 'totalDiskSpace') => (Platform.OS === 'web' ? null : Paths[space]);

const readers: Record<string, Reader> = {
  app_display_name: () => Application.applicationName,
  app_name: () => Application.applicationName,
  brand: ({ brand }) => brand,
  app_version: () => buildNumber,
  bundleId: () => Application.applicationId,
  deviceId: ({ modelId }) => modelId,
  device_model: ({ modelName }) => modelName,
  device_model_identifier: ({ modelId }) => modelId,
  deviceType,
  // An inset of 24 gives '0' and one of 47 gives '1'. Without window metrics this throws, which
  // `read` turns into a rejection.
  hasNotch: () => flag(initialWindowMetrics!.insets.top > PLAIN_STATUS_BAR),
  isTablet: ({ DeviceType, deviceType }) => flag(deviceType === DeviceType.TABLET),
  model: ({ modelName }) => modelName,
  // Version 2.1 with build 45 gives '2.1.45'.
  readableVersion: () => `${appVersion}.${buildNumber}`,
  os_name: ({ osName }) => osName,
  os_version: ({ osVersion }) => osVersion,
  version: () => appVersion,
  buildId: ({ osBuildId }) => osBuildId,
  device_identifier_for_vendor: () =>
    Platform.OS === 'android' ? Application.getAndroidId() : Application.getIosIdForVendorAsync(),
  fontScale: () => PixelRatio.getFontScale(),
  freeDiskStorage: () => disk('availableDiskSpace'),
  isEmulator: ({ isDevice }) => flag(!isDevice),
  isLandscape: () => flag(Dimensions.get('window').width > Dimensions.get('window').height),
  manufacturer: ({ manufacturer }) => manufacturer,
  totalDiskCapacity: () => disk('totalDiskSpace'),
  totalMemory: ({ totalMemory }) => totalMemory,
  type: deviceType,
  device_uid: () => installId('device_uid'),
};

/** All attributes as texts, without those that this device can't tell. */
export async function readDeviceAttributes(): Promise<Record<string, string>> {
  const device = await import('expo-device'); // slow to load in browsers
  // Being async, this also turns a synchronous throw into a rejection. Null becomes an empty text
  // and is filtered out below, while the number 0 becomes '0' and stays.
  const read = async ([name, reader]: [string, Reader]) => [name, String((await reader(device)) ?? '')] as const;
  const results = await Promise.allSettled(Object.entries(readers).map(read));
  return Object.fromEntries(
    results.flatMap((result) => (result.status === 'fulfilled' && result.value[1] ? [result.value] : [])),
  );
}
