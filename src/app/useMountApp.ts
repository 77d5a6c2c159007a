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

/** True once the app knows whether it was opened by a guest or by a member. */
export const aSessionRestored = cell('@app/sessionRestored', false)

/** Restores what the app saved when it was last open, and starts the tracking services. */
export function useMountApp() {
  useMountEffect(() => {
    socialEventsService.initialize().catch(() => {})
    void AnalyticsMonitoring.appInstallUpdate()
    resetCell(aVoucherPinVerification)

    let stopFollowing = () => {}
    void restoreLastRun().finally(() => {
      writeCell(aSessionRestored, true)
      // From now on, marks members online when they sign in, and offline when their session ends.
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
