import {toDateUnformatted} from '@/core/format/dates'

import type {ComplaintMessage} from './api'

/** At equal times, the later message in the server's list counts as newer. */
export const newestFirst = (messages: ComplaintMessage[]) =>
  messages
    .map(message => ({message, time: toDateUnformatted(message.resolusi_created).valueOf() || 0}))
    .sort((one, other) => one.time - other.time)
    .map(({message}) => message)
    .reverse()

/**
 * The `field` of the newest message that has it. Pushed messages have neither an id nor a reason.
 */
export const newestValue = (messages: ComplaintMessage[], field: 'id' | 'reason') =>
  messages.find(message => message[field] !== '')?.[field] ?? ''

export const checkIsAdmin = (message: ComplaintMessage) => message.admin_name !== ''

export const checkIsSender = (message: ComplaintMessage, memberCode: string | undefined) =>
  Boolean(memberCode) && message.sender_code === memberCode && !checkIsAdmin(message)

/** The id of the newest message that the member has received but not read. */
export const unreadMessageId = (
  messages: ComplaintMessage[],
  memberCode: string | undefined,
  side: 'member' | 'store',
) =>
  messages.find(
    message => message[`is_read_${side}`] === '0' && !checkIsSender(message, memberCode),
  )?.id

/** Whether this message opened the complaint: its text is then the complaint's reason. */
export const statesReason = ({reason, resolusi}: ComplaintMessage) =>
  reason !== '' && reason === resolusi

/** If true, this member is the seller, since only buyers can complain. */
export function isFiledByOther(messages: ComplaintMessage[], memberCode: string | undefined) {
  const opening = messages.findLast(message => message.is_message !== '1')
  if (!memberCode || !opening || !statesReason(opening) || checkIsAdmin(opening)) return false
  return opening.sender_code !== '' && opening.sender_code !== memberCode
}

export const withProofs = (messages: ComplaintMessage[]) =>
  messages.filter(message => message.resolusi_image !== '')

/** Shrinks a picture that is too large for a chat bubble, until its longer side fits. */
export function findImageSize(height: number, width: number, maxHeight: number, maxWidth: number) {
  const fits = height <= maxHeight && width <= maxWidth
  const scale = fits ? 1 : height >= width ? maxHeight / height : maxWidth / width
  return {image_height: height * scale, image_width: width * scale, ratio: width / height}
}

/** The server wraps its messages about a refused upload in "<p>". */
export const withoutParagraph = (message = '') => message.replace('<p>', '').replace('</p>', '')
