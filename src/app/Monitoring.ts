/*
 * Attaches the phone's brand, model and similar details to the crash reports, and swallows a
 * failure, so callers needn't handle a rejected promise.
 */
import {Platform} from 'react-native'

import {DeviceInfo} from '@/core/DeviceInfo'
import {crashReports} from '@/platform/crashReports/crashReports'

export const Monitoring = {
  /** Tells the crash reports which phone this is. */
  initCrashlytics: () =>
    crashReports
      .setAttributes({
        brand: DeviceInfo.DEVICE_BRAND,
        device_id: DeviceInfo.DEVICE_ID,
        manufacture: DeviceInfo.DEVICE_MANUFACTURER,
        model: DeviceInfo.DEVICE_MODEL,
        product: Platform.OS,
      })
      .catch(() => {}),
}
