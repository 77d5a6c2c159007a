import {AnalyticsMonitoring} from '@/core/analytics/AnalyticsMonitoring'
import {AnalyticsMonitoringEvent} from '@/core/analytics/AnalyticsMonitoringEvent'
import {aProfileData, sToken} from '@/core/member/cells'
import {endSession} from '@/core/member/session'
import type {Task} from '@/core/tasks/runTask'
import {useExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {googleSignIn} from '@/platform/googleSignIn/googleSignIn'

import {getLogout} from './logoutApi'

/**
 * Removes the member's data from the phone at once, without waiting for the server. The server and
 * the analytics services are told afterwards.
 */
export const logoutTask: Task =
  ({snapshot}) =>
  async () => {
    endSession()

    const profile = snapshot(aProfileData)
    void getLogout(snapshot(sToken))
    // Resets the user id only after the event was sent, so that the analytics services count the
    // log-out as this member's.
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
