import {appUpdates} from '@/platform/appUpdates/appUpdates'
import {device} from '@/platform/device/device'

/** "v1.2.3": the version of the running over-the-air update, or else of the installed app. */
export async function getAppVersionLabel() {
  const description = await appUpdates.getRunningDescription().catch(() => null)
  // An update is described by one marker character and its version.
  return `v${description?.slice(1) || device.appVersion}`
}
