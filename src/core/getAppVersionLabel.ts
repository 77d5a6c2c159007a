import {appUpdates} from '@/platform/appUpdates/appUpdates'
import {device} from '@/platform/device/device'

/** "v1.2.3": the version of the running over-the-air update, or else of the installed app. */
export async function getAppVersionLabel() {
  const description = await appUpdates.getRunningDescription().catch(() => null)
  // The description is one letter and the version, as in "V1.2.3".
  return `v${description?.slice(1) || device.appVersion}`
}
