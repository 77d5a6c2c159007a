import {AnalyticsMonitoring} from '@/core/analytics/AnalyticsMonitoring'
import {AnalyticsMonitoringEvent} from '@/core/analytics/AnalyticsMonitoringEvent'
import {aProfileData, sToken} from '@/core/member/cells'
import {endSession} from '@/core/member/session'
import type {Task} from '@/core/tasks/runTask'
import {useExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {googleSignIn} from '@/platform/googleSignIn/googleSignIn'

import {getLogout} from './logoutApi'

/**
 * Logs the member out on the phone at once. The server and the tracking services are told
 * afterwards.
 */
export const logoutTask: Task =
  ({snapshot}) =>
  async () => {
    endSession()

    const profile = snapshot(aProfileData)
    void getLogout(snapshot(sToken))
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
