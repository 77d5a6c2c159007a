import {useEffect, useState} from 'react'

import {firestoreServices} from '@/core/firestoreServices'

/** Follows a member's online status while its caller is drawn. Offline until told otherwise. */
export function useIsOnline(memberCode: string | undefined) {
  const [isOnline, setOnline] = useState(false)

  useEffect(() => {
    if (!memberCode) return
    return firestoreServices.onSnapshot({
      collection: firestoreServices.collection.ONLINE_STATUS,
      doc: memberCode,
      callback: fields => fields && setOnline(fields.online === true),
    })
  }, [memberCode])

  return isOnline
}
