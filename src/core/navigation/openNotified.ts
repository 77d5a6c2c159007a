import {useEffect, useEffectEvent} from 'react'

import {useIsOnScreen} from '../hooks/useIsOnScreen'
import {cell, watchCell, writeCell} from '../state/cells'
import {inc} from '../state/updaters'
import {pushDestination, routeInFront} from './openRoute'
import type {Destination, RouteName, RouteParams} from './routes'

type Subjects = {[Name in RouteName]?: (params: NonNullable<RouteParams[Name]>) => string[]}

const profileOf = ({memberId = ''}: {memberId?: string}) => ['profile', memberId]

/** What each screen is about, to find one that is already open. */
const SUBJECTS: Subjects = {
  Comment: ({timelineId}) => ['post', timelineId],
  // A chat is recognised by the other person in it, since the member's own id may be missing.
  ChatDetail: ({type, receiverid, memberid}) => [type, type === 'member' ? receiverid : memberid],
  ComplaintChat: ({transaction_id}) => ['complaint', transaction_id],
  TrasactionDetail: ({id_pesanan}) => ['purchase', id_pesanan],
  TransactionDetailStore: ({id_pesanan}) => ['sale', id_pesanan],
  Profile: profileOf,
  DashboardProfile: profileOf,
}

const aNoticesInFront = cell('@app/noticesInFront', 0)

/** Opens the screen for a notification or a link, or reloads it if it is already in front. */
export function openNotified(destination: Destination) {
  const subject = subjectOf(destination)
  const front = routeInFront()
  if (subject && front && subjectOf(front as Destination) === subject) {
    // `useOnNotified` tells the screen in front to reload.
    writeCell(aNoticesInFront, inc)
  } else pushDestination(destination)
}

function subjectOf({name, params = {}}: Destination): string | undefined {
  const {screen, params: inner}: {screen?: RouteName; params?: object} = params
  if (screen) return subjectOf({name: screen, params: inner})
  return SUBJECTS[name]?.(params as never).join('/')
}

/** Calls `onNotified` when the member opens a notification about the screen that is in front. */
export function useOnNotified(onNotified: () => unknown) {
  const isOnScreen = useIsOnScreen()
  const tell = useEffectEvent(() => isOnScreen && onNotified())
  useEffect(() => watchCell(aNoticesInFront, () => tell()), [])
}
