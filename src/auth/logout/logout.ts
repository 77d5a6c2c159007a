import {AnalyticsMonitoring} from '@/core/analytics/AnalyticsMonitoring'
import {AnalyticsMonitoringEvent} from '@/core/analytics/AnalyticsMonitoringEvent'
import {aProfileData, sToken} from '@/core/member/cells'
import {endSession} from '@/core/member/session'
import type {Task} from '@/core/tasks/runTask'
import {useExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {googleSignIn} from '@/platform/googleSignIn/googleSignIn'

import {getLogout} from './logoutApi'

/** The phone forgets the member at once; the server and the services hear of it afterwards. */
export const logoutTask: Task =
  ({snapshot}) =>
  async () => {
    endSession()

    const profile = snapshot(aProfileData)
    void getLogout(snapshot(sToken))
    // The services first count the log-out as this member's, and then forget the member.
    void AnalyticsMonitoring.logEvent(AnalyticsMonitoringEvent.name.userLogout, {
      member_name: profile?.member_name,
      member_email: profile?.member_email,
      member_id: profile?.member_id,
    }).then(AnalyticsMonitoring.resetUserID)

    // For a member who never used Google, these calls may fail. The member is logged out all the
    // same.
    await googleSignIn.revokeAccess().catch(() => {})
    await googleSignIn.signOut().catch(() => {})
  }

export const DoLogout = () => useExclusiveTask('logout', logoutTask)
