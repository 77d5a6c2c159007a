import {
  doc,
  getDoc,
  getFirestore,
  onSnapshot,
  Timestamp,
  updateDoc,
} from '@react-native-firebase/firestore'

import type {CloudDocuments, DocumentFields} from './contract'

const firestore = getFirestore()

/** Turns Firestore's own time objects into ISO texts, which the rest of the app can read. */
function toFields(stored: DocumentFields | undefined) {
  if (!stored) return null
  return Object.fromEntries(
    Object.entries(stored).map(([name, value]) => [
      name,
      value instanceof Timestamp ? value.toDate().toISOString() : value,
    ]),
  )
}

export const firebaseDocuments: CloudDocuments = {
  read: async (collection, id) => toFields((await getDoc(doc(firestore, collection, id))).data()),

  subscribe(collection, id, listener) {
    try {
      return onSnapshot(
        doc(firestore, collection, id),
        snapshot => listener(toFields(snapshot.data())),
        () => listener(null),
      )
    } catch {
      // Firestore throws for an empty or malformed id. No document can have one, so the answer is
      // null.
      listener(null)
      return () => {}
    }
  },

  update: async (collection, id, fields) => updateDoc(doc(firestore, collection, id), fields),
}
