import {settings} from '@/platform/settings'

export const ENV = settings.env

// None of these URLs ends in "/".
export const CORE_API = `${settings.apiHost}/api`
export const CORE_UPLOADS = `${settings.apiHost}/uploads`
export const CORE_ASSETS = `${settings.apiHost}/assets`
export const CORE_WEB = settings.webHost
export const CORE_MARKET = settings.marketHost
export const CORE_ARENA = settings.arenaHost
/** The domain prefix of short share links. */
export const DEEP_LINK = settings.deepLink

/** Signs payments. Never log it. */
export const TOPUP_KEY = settings.topupKey
/** Signs the URL of the web checkout. Never log it. */
export const HAND_OFF_KEY = settings.handOffKey
export const UPDATE_DEPLOYMENT_KEY = settings.updateKey
export const GOOGLE_SSO_KEY = settings.googleClientId

export const enableConsole: boolean = __DEV__
/** Whether warnings are drawn over the screen in development. */
export const enableYellowBox: boolean = false
