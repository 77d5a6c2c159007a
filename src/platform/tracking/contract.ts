export type EventParams = Record<string, unknown>
export type TextParams = Record<string, string>

export type AnalyticsService = {
  logEvent(name: string, params: EventParams): Promise<void>
  /** Sends the name as both `screen_name` and `screen_class`. */
  logScreenView(name: string): Promise<void>
  setUserId(id: string | null): Promise<void>
  setUserProperties(properties: TextParams): Promise<void>
}

export type AttributionEvent = {
  name: string
  canonicalIdentifier: string
  currency: string
  customData: TextParams
}

export type AttributionService = {
  logEvent(event: AttributionEvent): Promise<void>
  setIdentity(id: string): Promise<void>
  logOut(): Promise<void>
}

export type SocialEventsService = {
  initialize(): Promise<void>
  logEvent(name: string, params: EventParams): Promise<void>
  setUserId(id: string): Promise<void>
}

export type MarketingService = {
  trackEvent(name: string, params: EventParams): Promise<void>
  /**
   * Call it at each start of the app. It reports only the first start after an install or an
   * update.
   */
  trackInstallOrUpdate(): Promise<void>
  setUserIdentity(id: string): Promise<void>
  logIn(id: string): Promise<void>
  logOutAndClearIdentity(): Promise<void>
  updateUserProfile(profile: EventParams): Promise<void>
}

export type EngagementService = {
  logEvent(name: string, source: string, params: EventParams): Promise<void>
  setUserId(id: string): Promise<void>
  clearUser(): Promise<void>
}
