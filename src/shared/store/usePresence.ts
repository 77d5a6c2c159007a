import {useEffect, useState} from 'react'

import {firestoreServices} from '@/core/firestoreServices'
import type {DocumentFields} from '@/platform/cloudDocuments/contract'

export type Presence = {online: boolean; last_online?: string | number}

const OFFLINE: Presence = {online: false}

/** Whether a member is online now. Until the first answer, the member counts as offline. */
export function usePresence(memberCode: string | undefined) {
  const [presence, setPresence] = useState(OFFLINE)

  useEffect(() => {
    if (!memberCode) return
    return firestoreServices.onSnapshot({
      collection: firestoreServices.collection.ONLINE_STATUS,
      doc: memberCode,
      callback: fields => fields && setPresence(presenceOf(fields)),
    })
  }, [memberCode])

  return presence
}

const presenceOf = ({online, last_online: at}: DocumentFields): Presence => ({
  online: online === true,
  last_online: typeof at === 'string' || typeof at === 'number' ? at : undefined,
})
