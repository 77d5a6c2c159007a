import {ENV, TOPUP_KEY} from '@/core/environment'
import {firestoreServices} from '@/core/firestoreServices'
import {getValueRemoteConfig} from '@/core/remoteConfig/values'
import {cell, writeCell} from '@/core/state/cells'

/** The key that signs payments. Never log or store it. */
export const aTokenPayment = cell('tokenPayment', TOPUP_KEY)

let stopFollowing: (() => void) | undefined

/** Call it in every checkout, to keep `aTokenPayment` up to date. */
export function followPaymentKey() {
  if (!getValueRemoteConfig('GENERATE_TOKEN')) return

  const stopEarlier = stopFollowing
  stopFollowing = firestoreServices.onSnapshot({
    collection: firestoreServices.collection.TOKEN,
    doc: ENV,
    callback(fields) {
      const key = fields?.token
      if (typeof key === 'string' && key) writeCell(aTokenPayment, key)
    },
  })
  stopEarlier?.()
}
