import {ENV, TOPUP_KEY} from '@/core/environment'
import {firestoreServices} from '@/core/firestoreServices'
import {getValueRemoteConfig} from '@/core/remoteConfig/values'
import {cell, writeCell} from '@/core/state/cells'

/** The key that signs payments. Never log or store it. */
export const aTokenPayment = cell('tokenPayment', TOPUP_KEY)

let stopFollowing: (() => void) | undefined

/**
 * If the switch GENERATE_TOKEN is on, the server can change the key that signs payments while the
 * app is open.
 * Call it for every checkout. Without Firebase, the app receives changes only for the few documents
 * that it subscribed to last, and this makes the key one of them.
 */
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
