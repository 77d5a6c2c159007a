import {useEffect, useEffectEvent} from 'react'

import {useIsOnScreen} from '../hooks/useIsOnScreen'
import {cell, watchCell, writeCell} from '../state/cells'
import {inc} from '../state/updaters'
import {pushDestination, routeInFront} from './openRoute'
import type {Destination, RouteName, RouteParams} from './routes'

type Subjects = {[Name in RouteName]?: (params: NonNullable<RouteParams[Name]>) => string[]}

const profileOf = ({memberId = ''}: {memberId?: string}) => ['profile', memberId]

/**
 * What a screen is about, for those that show what is new by themselves. Two with the same subject
 * show the same, whatever else their parameters say.
 */
const SUBJECTS: Subjects = {
  Comment: ({timelineId}) => ['post', timelineId],
  // The other side is the member's own, whose id may be missing.
  ChatDetail: ({type, receiverid, memberid}) => [type, type === 'member' ? receiverid : memberid],
  ComplaintChat: ({transaction_id}) => ['complaint', transaction_id],
  TrasactionDetail: ({id_pesanan}) => ['purchase', id_pesanan],
  TransactionDetailStore: ({id_pesanan}) => ['sale', id_pesanan],
  Profile: profileOf,
  DashboardProfile: profileOf,
}

const aNoticesInFront = cell('@app/noticesInFront', 0)

/**
 * Opens what a notification or a link is about. When that is in front already, no second copy covers
 * it: it stays, and `useOnNotified` tells it to look again.
 */
export function openNotified(destination: Destination) {
  const subject = subjectOf(destination)
  const front = routeInFront()
  if (subject && front && subjectOf(front as Destination) === subject) {
    writeCell(aNoticesInFront, inc)
  } else pushDestination(destination)
}

function subjectOf({name, params = {}}: Destination): string | undefined {
  const {screen, params: inner}: {screen?: RouteName; params?: object} = params
  if (screen) return subjectOf({name: screen, params: inner})
  return SUBJECTS[name]?.(params as never).join('/')
}

/** Calls back when a notification about the screen in front was opened, and this is that screen. */
export function useOnNotified(onNotified: () => unknown) {
  const isOnScreen = useIsOnScreen()
  const tell = useEffectEvent(() => isOnScreen && onNotified())
  useEffect(() => watchCell(aNoticesInFront, () => tell()), [])
}
