import {AnalyticsMonitoring} from '@/core/analytics/AnalyticsMonitoring'
import {AnalyticsMonitoringEvent} from '@/core/analytics/AnalyticsMonitoringEvent'
import {runningWritesHaveEnded} from '@/core/api/clients'
import {aProfileData, sToken} from '@/core/member/cells'
import {endSession} from '@/core/member/session'
import type {Task} from '@/core/tasks/runTask'
import {useExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {waitAtMost} from '@/core/timing'
import {googleSignIn} from '@/platform/googleSignIn/googleSignIn'

import {getLogout} from './logoutApi'

/** A longer upload may be refused, since its session has ended by then. */
const WRITES_LIMIT_MS = 30_000

let serverLogout = Promise.resolve()

/** Resolves when the request of the last log-out has ended. */
export const serverLogoutHasEnded = () => serverLogout

/** Lets running writes finish first, such as a post with photos. */
async function endSessionOnServer(token: string) {
  await waitAtMost(WRITES_LIMIT_MS, runningWritesHaveEnded())
  await getLogout(token)
}

/**
 * Logs the member out on the phone at once. The server and the tracking services are told
 * afterwards.
 */
export const logoutTask: Task =
  ({snapshot}) =>
  async () => {
    endSession()

    const profile = snapshot(aProfileData)
    serverLogout = endSessionOnServer(snapshot(sToken))
    // `resetUserID` comes last: otherwise, the tracking services could not tell who has logged out.
    void AnalyticsMonitoring.logEvent(AnalyticsMonitoringEvent.name.userLogout, {
      member_name: profile?.member_name,
      member_email: profile?.member_email,
      member_id: profile?.member_id,
    }).then(AnalyticsMonitoring.resetUserID)

    // These calls may fail for a member who never used Google.
    await googleSignIn.revokeAccess().catch(() => {})
    await googleSignIn.signOut().catch(() => {})
  }

export const DoLogout = () => useExclusiveTask('logout', logoutTask)
