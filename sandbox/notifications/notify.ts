import type {Member} from '../account/member.ts'
import {memberWithId} from '../account/state.ts'
import {serverTime} from '../frame/formats.ts'
import type {PushMessage} from '../services/push.ts'
import type {State} from '../state.ts'
import {HUB_DEEDS, type HubDeed} from './hubDeeds.ts'
import type {Notification} from './inbox.ts'

/** Sends a push message to the device on which the member last signed in, if there is one. */
export function pushTo(state: State, memberId: string, message: PushMessage) {
  const {pushToken} = memberWithId(state, memberId)
  if (pushToken) state.push.send(message, pushToken)
}

/** Puts an unread notice at the top of the member's list. */
export function writeNotice(
  state: State,
  memberId: string,
  notice: Pick<Notification, 'kind' | 'sender' | 'text' | 'target'>,
) {
  const id = String(++state.notifications.lastId)
  const {notifications} = state.notifications.of(memberId)
  notifications.unshift({...notice, id, created: serverTime(), isRead: false})
}

/** Tells a member, by notice and by push, what another member has done in the hub. */
export function tellOfDeed(
  state: State,
  memberId: string,
  {doer, deed, targetId}: {doer: Member; deed: HubDeed; targetId: string},
) {
  if (doer.id === memberId) return
  const text = HUB_DEEDS[deed]
  writeNotice(state, memberId, {
    kind: 'hub',
    sender: doer.name,
    text,
    target: {type: deed, id: targetId},
  })
  pushTo(state, memberId, {
    title: 'Rovado Zuv',
    body: `${doer.name} ${text}`,
    data: {type: `razur_${deed}`, clickable_id: targetId, extraData: targetId},
  })
}
