import {AnalyticsMonitoring} from '@/core/analytics/AnalyticsMonitoring'
import {useMountEffect} from '@/core/hooks/useMountEffect'
import {aDashboardData, sMemberCode} from '@/core/member/cells'
import {followSessions, markOffline, markOnline} from '@/core/member/onlineStatus'
import {dashboardTask} from '@/core/member/tasks'
import {cell, readCell, resetCell, writeCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {aVoucherPinVerification} from '@/features/seller-products/state'
import {appState} from '@/platform/appState/appState'
import {socialEventsService} from '@/platform/tracking/socialEventsService'

import {restoreLastRun} from './restoreLastRun'

/** True once it is known whether a guest or a member has opened the app. */
export const aSessionRestored = cell('@app/sessionRestored', false)

/**
 * The root does this once: it restores what the last run has stored, and starts the tracking
 * services.
 */
export function useMountApp() {
  useMountEffect(() => {
    socialEventsService.initialize().catch(() => {})
    void AnalyticsMonitoring.appInstallUpdate()
    resetCell(aVoucherPinVerification)

    let stopFollowing = () => {}
    void restoreLastRun().finally(() => {
      writeCell(aSessionRestored, true)
      // This marks members who sign in from now on as online. For the restored member,
      // `requestTheRest` does so.
      stopFollowing = followSessions()
    })

    const stopListening = appState.subscribe(state => {
      if (state === 'background' || state === 'inactive') markOffline(readCell(sMemberCode))
      if (state !== 'active') return
      void markOnline(readCell(sMemberCode))
      // The member may have paid for a top-up in a bank's app, which changes the balance.
      if (readCell(aDashboardData)) void runTask(dashboardTask)
    })

    return () => {
      stopListening()
      stopFollowing()
    }
  })
}
