import {backKey} from '@/platform/backKey/backKey'
import type {Unsubscribe} from '@/platform/common/listeners'

/** One that returns true consumes the press. */
export type BackHandler = () => boolean | undefined

/** A header's arrow is asked after all that the screen itself has to say. */
export type BackRank = 'screen' | 'arrow'

const claims = new Set<{handler: BackHandler; rank: BackRank}>()
let stopListening: Unsubscribe | undefined

const ask = (rank: BackRank) =>
  [...claims].reverse().some(claim => claim.rank === rank && claim.handler())

/** Takes the phone's back key. Within a rank the newest handler is asked first. */
export function takeBackKey(handler: BackHandler, rank: BackRank = 'screen'): Unsubscribe {
  const claim = {handler, rank}
  claims.add(claim)
  // Anew each time, to stay ahead of the navigation container's own listener.
  stopListening?.()
  stopListening = backKey.subscribe(() => ask('screen') || ask('arrow'))

  return () => {
    claims.delete(claim)
    if (claims.size === 0) stopListening?.()
  }
}
