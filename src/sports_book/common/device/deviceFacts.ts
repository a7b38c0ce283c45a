import { applicationName, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import * as Device from 'expo-device';
import { Paths } from 'expo-file-system';

declare const HermesInternal: { getInstrumentedStats?(): { readonly js_heapSize?: number } } | undefined;

/** Sizes are in bytes; a value is null when the device does not report it. */
export const deviceFacts = () => ({
  applicationName,
  appVersion: nativeApplicationVersion,
  buildNumber: nativeBuildVersion,
  systemName: Device.osName,
  systemVersion: Device.osVersion,
  brand: Device.brand,
  model: Device.modelName,
  modelId: (Device.modelId ?? Device.designName) as string | null,
  deviceName: Device.deviceName,
  totalMemory: Device.totalMemory,
  // The JS heap size: no library reports the memory of the whole process.
  usedMemory: HermesInternal?.getInstrumentedStats?.().js_heapSize ?? null,
  freeStorage: Paths.availableDiskSpace as number | null,
  fingerprint: Device.osBuildFingerprint,
});
