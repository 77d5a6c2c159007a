import {toDateUnformatted} from '@/core/format/dates'

import type {ComplaintMessage} from './api'

/** Of messages with the same time, the one that the server names later is the newer. */
export const newestFirst = (messages: ComplaintMessage[]) =>
  messages
    .map(message => ({message, time: toDateUnformatted(message.resolusi_created).valueOf() || 0}))
    .sort((one, other) => one.time - other.time)
    .map(({message}) => message)
    .reverse()

/** Passes over pushed messages, which have neither. */
export const newestValue = (messages: ComplaintMessage[], field: 'id' | 'reason') =>
  messages.find(message => message[field] !== '')?.[field] ?? ''

export const checkIsAdmin = (message: ComplaintMessage) => message.admin_name !== ''

export const checkIsSender = (message: ComplaintMessage, memberCode: string | undefined) =>
  Boolean(memberCode) && message.sender_code === memberCode && !checkIsAdmin(message)

/** The newest message of the others that the buyer has not read. */
export const unreadMessageId = (messages: ComplaintMessage[], memberCode: string | undefined) =>
  messages.find(message => message.is_read_member === '0' && !checkIsSender(message, memberCode))
    ?.id

/** The message that opened the case. A pushed proof has neither text nor reason, and is not it. */
export const statesReason = ({reason, resolusi}: ComplaintMessage) =>
  reason !== '' && reason === resolusi

/** Only a buyer files a case, so a member who did not write its opening message is the seller. */
export function isFiledByOther(messages: ComplaintMessage[], memberCode: string | undefined) {
  const opening = messages.findLast(message => message.is_message !== '1')
  if (!memberCode || !opening || !statesReason(opening) || checkIsAdmin(opening)) return false
  return opening.sender_code !== '' && opening.sender_code !== memberCode
}

export const withProofs = (messages: ComplaintMessage[]) =>
  messages.filter(message => message.resolusi_image !== '')

/** Only the longer side is held to its bound. */
export function findImageSize(height: number, width: number, maxHeight: number, maxWidth: number) {
  const fits = height <= maxHeight && width <= maxWidth
  const scale = fits ? 1 : height >= width ? maxHeight / height : maxWidth / width
  return {image_height: height * scale, image_width: width * scale, ratio: width / height}
}

/** The server wraps the faults of an upload in a paragraph. */
export const withoutParagraph = (message = '') => message.replace('<p>', '').replace('</p>', '')
