import {firestoreServices} from '../firestoreServices'
import {dateNow} from '../format/dates'

/** Writes only to a document that exists and says otherwise. A failure leaves the status as it is. */
async function setOnline(memberCode: string | undefined, online: boolean) {
  if (!memberCode) return
  const address = {collection: firestoreServices.collection.ONLINE_STATUS, doc: memberCode}
  const status = await firestoreServices.oneTimeRead(address).catch(() => null)
  if (!status || (status.online === true) === online) return

  const param = online ? {online} : {online, last_online: dateNow().toISOString()}
  firestoreServices.updateSnapshot({...address, param})
}

export const markOnline = (memberCode?: string) => setOnline(memberCode, true)
export const markOffline = (memberCode?: string) => setOnline(memberCode, false)
