import {demoAccounts} from '../account/demoAccounts.ts'
import {INACTIVE_STORE_ID, storeOwners, stores} from '../catalogue/seed/stores.ts'
import {minutesAgo} from '../frame/formats.ts'
import {keyDocuments} from '../payment/keys.ts'
import {createDocuments} from './documents.ts'
import {createRemoteConfig} from './remoteConfig.ts'

export type AnalyticsEvent = {service: string; name: string; params: Record<string, unknown>}
export type Mail = {to: string; subject: string; text: string}
/** A waiting bill, and the URL of the page where it can be paid. */
export type BillNotice = {code: string; address: string}
export type Listeners = {onMail?: (mail: Mail) => void; onBill?: (notice: BillNotice) => void}
export type GoogleAccount = {email: string; name: string}

/**
 * The data of the imitated outside services, and all that the app and the API have sent to them.
 */
export function createServices({onMail, onBill}: Listeners = {}) {
  const billNotices: BillNotice[] = []
  const mails: Mail[] = []
  const {email, name} = demoAccounts.buyer

  return {
    remoteConfig: createRemoteConfig(),
    documents: createDocuments({...onlineStatuses(), ...keyDocuments()}),
    events: [] as AnalyticsEvent[],
    /** Long links, by the code in their short link. */
    links: new Map<string, string>(),
    google: {
      /** The account that the next Google sign-in picks. */
      account: {email, name} as GoogleAccount,
      authCodes: new Map<string, GoogleAccount>(),
    },
    /** Functions that each end one open event stream. */
    openStreams: new Set<() => void>(),
    billNotices,
    announceBill(notice: BillNotice) {
      billNotices.push(notice)
      onBill?.(notice)
    },
    mails,
    sendMail(mail: Mail) {
      mails.push(mail)
      onMail?.(mail)
    },
  }
}

export type Services = ReturnType<typeof createServices>

const inactiveOwnerId = stores.find(store => store.id === INACTIVE_STORE_ID)?.ownerId

const ONLINE_OWNERS = storeOwners
  .filter((owner, index) => index % 3 === 2 && owner.id !== inactiveOwnerId)
  .map(owner => owner.id)

const onlineStatuses = () =>
  Object.fromEntries(
    [...Object.values(demoAccounts), ...storeOwners].map(account => [
      `online-status/${account.memberCode}`,
      {
        online: ONLINE_OWNERS.includes(account.id),
        last_online: minutesAgo(account.id === inactiveOwnerId ? 20 * 24 * 60 : 45),
      },
    ]),
  )
