import {dateDiffDay} from '@/core/format/dates'
import {toDateFromNow} from '@/core/format/relativeTime'
import type {RouteParams} from '@/core/navigation/routes'
import type {Presence} from '@/shared/store/usePresence'

import type {Conversation} from '../api'

/** The route lacks the buyer's `memberid` if they opened the chat as a guest. */
export function conversationOf(params: RouteParams['ChatDetail'], ownId: string): Conversation {
  const {memberid = '', receiverid = ''} = params
  return params.type === 'member'
    ? {type: 'member', memberid: memberid || ownId, receiverid}
    : {type: 'store', memberid, receiverid}
}

export const hasBothParties = ({memberid, receiverid}: Conversation) =>
  memberid !== '' && receiverid !== ''

export const presenceText = ({online, last_online}: Presence) =>
  online ? 'Online' : toDateFromNow(last_online, true) || 'Offline'

export const isLongAway = ({online, last_online}: Presence) =>
  !online && dateDiffDay(last_online) >= 14
