import {useEffect, useEffectEvent} from 'react'

import {useIsOnScreen} from '../hooks/useIsOnScreen'
import {cell, watchCell, writeCell} from '../state/cells'
import {inc} from '../state/updaters'
import {pushDestination, routeInFront} from './openRoute'
import type {Destination, RouteName} from './routes'

/** The screens that show what is new by themselves, and what tells one of a kind from another. */
const SUBJECTS: {[Name in RouteName]?: string[]} = {
  Comment: ['timelineId'],
  ChatDetail: ['receiverid', 'memberid', 'type'],
  ComplaintChat: ['transaction_id'],
  TrasactionDetail: ['id_pesanan'],
  TransactionDetailStore: ['id_pesanan'],
}

const aNoticesInFront = cell('@app/noticesInFront', 0)

/**
 * Opens what a notification or a link is about. When that is in front already, no second copy covers
 * it: it stays, and `useOnNotified` tells it to look again.
 */
export function openNotified(destination: Destination) {
  if (isInFront(destination)) writeCell(aNoticesInFront, inc)
  else pushDestination(destination)
}

type Nested = {screen?: RouteName; params?: object}

function isInFront({name, params}: Destination): boolean {
  const {screen, params: inner}: Nested = params ?? {}
  if (screen) return isInFront({name: screen, params: inner})

  const front = routeInFront()
  const valueOf = (of: object | undefined, id: string) => (of as Record<string, unknown>)?.[id]
  return (
    front?.name === name &&
    Boolean(SUBJECTS[name]?.every(id => valueOf(front.params, id) === valueOf(params, id)))
  )
}

/** Calls back when a notification about the screen in front was opened, and this is that screen. */
export function useOnNotified(onNotified: () => unknown) {
  const isOnScreen = useIsOnScreen()
  const tell = useEffectEvent(() => isOnScreen && onNotified())
  useEffect(() => watchCell(aNoticesInFront, () => tell()), [])
}
