import {dateDiffDay} from '@/core/format/dates'
import {toDateFromNow} from '@/core/format/relativeTime'
import type {RouteParams} from '@/core/navigation/routes'
import type {Presence} from '@/shared/store/usePresence'

import type {Conversation} from '../api'

/**
 * Has no ids if it is another member's conversation: its notification may be tapped after somebody
 * else has signed in. `ownId` is "" while nobody is signed in.
 */
export function conversationOf(params: RouteParams['ChatDetail'], ownId: string): Conversation {
  const {receiverid = ''} = params
  const type = params.type === 'member' ? 'member' : 'store'
  // The route lacks the buyer's `memberid` if they opened the chat as a guest.
  const memberid = params.memberid || (type === 'member' ? ownId : '')
  const ownSide = type === 'member' ? memberid : receiverid
  return ownId && ownSide !== ownId
    ? {type, memberid: '', receiverid: ''}
    : {type, memberid, receiverid}
}

export const hasBothParties = ({memberid, receiverid}: Conversation) =>
  memberid !== '' && receiverid !== ''

export const presenceText = ({online, last_online}: Presence) =>
  online ? 'Online' : toDateFromNow(last_online, true) || 'Offline'

export const isLongAway = ({online, last_online}: Presence) =>
  !online && dateDiffDay(last_online) >= 14
