/*
 * Connects the push service to the handlers for the app's lifetime: one path for messages that
 * arrive, in front or in the background, and one for taps. A tap that started the app comes from
 * `getInitialMessage`, a tap on a running app from `onOpened`.
 */
import {useEffect} from 'react'

import {useOnForeground} from '@/core/hooks/useOnForeground'
import {runTask} from '@/core/tasks/runTask'
import {push} from '@/platform/push/push'
import {catchUpCounters} from '@/shared/notifications/counters'

import {handleMessageInBackground, handleMessageInFront} from './arrivingMessages'
import {registerChannel} from './localNotifications'
import {handleTappedMessage} from './tappedMessages'

/** Handles push messages and taps on them. Call it once the session has been restored. */
export function usePushMessages() {
  useEffect(() => void registerChannel(), [])
  useInitializeNotification()
  useEffect(() => notificationListener(), [])
  useNotificationOnBackground()
  // `handleMessageInBackground` doesn't fetch the counters, so they are brought up to date when
  // the app returns.
  useOnForeground(() => runTask(catchUpCounters))
}

/** Opens the notification whose tap started the app. */
export function useInitializeNotification() {
  useEffect(() => {
    push
      .getInitialMessage()
      .then(message => message && handleTappedMessage(message))
      .catch(() => {})
  }, [])
}

/**
 * Hands back what the subscription returns, which the effect in `usePushMessages` passes to React
 * as its cleanup.
 */
export const notificationListener = () => push.onMessageInFront(handleMessageInFront)

export function useNotificationOnBackground() {
  useEffect(() => push.onOpened(handleTappedMessage), [])
  useEffect(() => push.onMessageInBackground(handleMessageInBackground), [])
}
