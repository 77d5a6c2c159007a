/*
 * Turns a flat record into a push message, leaving out `notification` if there is neither a title
 * nor a body, and `data` if it isn't a record.
 */
import {isRecord, textOf, toTexts} from '../common/json'
import type {PushMessage} from './contract'

export function toPushMessage({title, body, data}: Record<string, unknown>): PushMessage {
  const notification = {title: textOf(title), body: textOf(body)}
  return {
    ...((notification.title || notification.body) && {notification}),
    ...(isRecord(data) && {data: toTexts(data)}),
  }
}
