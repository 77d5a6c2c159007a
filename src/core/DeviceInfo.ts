import {device} from '@/platform/device/device'

/** Describes this phone in crash reports, the device log and the "User-Agent" header. */
export const DeviceInfo = {
  DEVICE_ID: device.id,
  DEVICE_MANUFACTURER: device.manufacturer,
  DEVICE_BRAND: device.brand,
  DEVICE_MODEL: device.model,
  DEVICE_OS: device.os,
  DEVICE_OS_VERSION: device.osVersion,
  APP_VERSION: device.appVersion,
  USER_AGENT: device.userAgent,
}
