import {analyticsService} from '@/platform/tracking/analyticsService'
import {attributionService} from '@/platform/tracking/attributionService'
import {engagementService} from '@/platform/tracking/engagementService'
import {marketingService} from '@/platform/tracking/marketingService'
import {socialEventsService} from '@/platform/tracking/socialEventsService'

import {AnalyticsMonitoringEvent} from './AnalyticsMonitoringEvent'
import {toMarketingProfile, toServiceCopy, toTextCopy, type TrackedProfile} from './serviceCopies'

const ENGAGEMENT_SOURCE = 'fbs'

/** Runs the steps in order, even if some of them fail. */
async function quietly(...steps: (() => Promise<void>)[]) {
  for (const step of steps) {
    try {
      await step()
    } catch {
      // A lost report must never disturb the member.
    }
  }
}

async function fanOutEvent(name: string, record: object) {
  const params = toServiceCopy(record)
  const compactName = name.replaceAll(' ', '')

  await attributionService.logEvent({
    name,
    canonicalIdentifier: 'custom-event',
    currency: 'IDR',
    customData: toTextCopy(params),
  })
  await socialEventsService.logEvent(name, params)
  await analyticsService.logEvent(compactName, params)

  // Even if this fails, the log-out below must still reach the marketing service.
  await quietly(() => marketingService.trackEvent(name, params))
  // The log-out event is sent before this, so that it still counts as the member's.
  if (name === AnalyticsMonitoringEvent.name.userLogout) {
    await quietly(() => marketingService.logOutAndClearIdentity())
  }
  await engagementService.logEvent(compactName, ENGAGEMENT_SOURCE, params)
}

/**
 * The app's only access to the five tracking services. Callers may pass whole records: secrets are
 * removed here.
 */
export const AnalyticsMonitoring = {
  logEvent: (name: string, params: object = {}) => quietly(() => fanOutEvent(name, params)),

  logEventScreen: (screenName: string) =>
    quietly(() => marketingService.trackEvent('Screen Load', {screenName})),

  logUserID: (memberId: string) =>
    quietly(
      () => attributionService.setIdentity(memberId),
      () => analyticsService.setUserId(memberId),
      () => socialEventsService.setUserId(memberId),
      () => marketingService.setUserIdentity(memberId),
      () => marketingService.logIn(memberId),
      () => engagementService.setUserId(memberId),
    ),

  /**
   * Two services are missing here: `fanOutEvent` logs out `marketingService`, and
   * `socialEventsService` can't forget a member.
   */
  resetUserID: () =>
    quietly(
      () => attributionService.logOut(),
      () => analyticsService.setUserId(null),
      () => engagementService.clearUser(),
    ),

  setUserProperties: (profile: TrackedProfile) =>
    quietly(
      () => analyticsService.setUserProperties(toTextCopy(toServiceCopy(profile))),
      () => marketingService.updateUserProfile(toMarketingProfile(profile)),
    ),

  appInstallUpdate: () => quietly(() => marketingService.trackInstallOrUpdate()),
}
