import {settings} from '../settings'
import type {AttributionService} from './contract'

type AppsFlyer = {
  initSdk(options: {
    devKey: string
    isDebug: boolean
    onInstallConversionDataListener: boolean
  }): Promise<string>
  logEvent(name: string, values: object): Promise<string>
  setCustomerUserId(id: string): void
}

// eslint-disable-next-line @typescript-eslint/no-require-imports -- see docs/workarounds.md
const appsFlyer: AppsFlyer = require('react-native-appsflyer').default

// Starts at once, not with the first event: the SDK has to see the app's first launch, to tell
// which campaign led to the installation.
appsFlyer
  .initSdk({devKey: settings.appsFlyerKey, isDebug: false, onInstallConversionDataListener: false})
  .catch(() => {})

export const appsFlyerAttribution: AttributionService = {
  async logEvent({name, canonicalIdentifier, currency, customData}) {
    const values = {...customData, af_content_id: canonicalIdentifier, af_currency: currency}
    // Not awaited: the other tracking services must not wait for this one's server.
    appsFlyer.logEvent(name, values).catch(() => {})
  },
  setIdentity: async id => appsFlyer.setCustomerUserId(id),
  logOut: async () => appsFlyer.setCustomerUserId(''),
}
