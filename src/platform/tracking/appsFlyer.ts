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

// At load: the install is attributed by the first session, whether or not an event follows.
appsFlyer
  .initSdk({devKey: settings.appsFlyerKey, isDebug: false, onInstallConversionDataListener: false})
  .catch(() => {})

export const appsFlyerAttribution: AttributionService = {
  async logEvent({name, canonicalIdentifier, currency, customData}) {
    const values = {...customData, af_content_id: canonicalIdentifier, af_currency: currency}
    // The library answers only once its server has, which must not hold up the other services.
    appsFlyer.logEvent(name, values).catch(() => {})
  },
  setIdentity: async id => appsFlyer.setCustomerUserId(id),
  logOut: async () => appsFlyer.setCustomerUserId(''),
}
