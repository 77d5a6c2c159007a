import {cloudDocuments} from '@/platform/cloudDocuments/cloudDocuments'
import type {DocumentFields} from '@/platform/cloudDocuments/contract'

const collection = {ONLINE_STATUS: 'online-status', TOKEN: 'token'} as const

type Address = {collection: (typeof collection)[keyof typeof collection]; doc: string}

/** The cloud document database. A document that doesn't exist is null. */
export const firestoreServices = {
  collection,

  oneTimeRead: (address: Address) => cloudDocuments.read(address.collection, address.doc),

  /**
   * Calls `callback` with the current state and then with every change, until the returned function
   * is called.
   */
  onSnapshot: (watch: Address & {callback: (fields: DocumentFields | null) => void}) =>
    cloudDocuments.subscribe(watch.collection, watch.doc, watch.callback),

  /** Changes some fields of an existing document. Nobody waits for it, and a failure is ignored. */
  updateSnapshot(change: Address & {param: DocumentFields}) {
    cloudDocuments.update(change.collection, change.doc, change.param).catch(() => {})
  },
}
