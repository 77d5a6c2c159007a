import {backKey} from '@/platform/backKey/backKey'
import type {Unsubscribe} from '@/platform/common/listeners'

/** Returns true if it has handled the press. Then no other handler is asked. */
export type BackHandler = () => boolean | undefined

/** The handler of the header's back arrow is asked last. */
export type BackRank = 'screen' | 'arrow'

const claims = new Set<{handler: BackHandler; rank: BackRank}>()
let stopListening: Unsubscribe | undefined

const ask = (rank: BackRank) =>
  [...claims].reverse().some(claim => claim.rank === rank && claim.handler())

/**
 * Registers a handler for the phone's back key. Of two handlers with the same rank, the newer one
 * is asked first.
 */
export function takeBackKey(handler: BackHandler, rank: BackRank = 'screen'): Unsubscribe {
  const claim = {handler, rank}
  claims.add(claim)
  // Subscribes again for each handler, since the newest listener is asked first: ours must come
  // before the navigation container's own.
  stopListening?.()
  stopListening = backKey.subscribe(() => ask('screen') || ask('arrow'))

  return () => {
    claims.delete(claim)
    if (claims.size === 0) stopListening?.()
  }
}
