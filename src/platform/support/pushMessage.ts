/*
 * Turns an untyped push payload into a `PushMessage`, reading the title and body as texts and the
 * data as a record of texts.
 */
import type {PushMessage} from '../contracts/push'
import {isRecord, textOf, toTexts} from './json'

export function toPushMessage({title, body, data}: Record<string, unknown>): PushMessage {
  const notification = {title: textOf(title), body: textOf(body)}
  // Spreading a falsy value adds no key, so a part without content is absent, not undefined.
  return {
    ...((notification.title || notification.body) && {notification}),
    ...(isRecord(data) && {data: toTexts(data)}),
  }
}
