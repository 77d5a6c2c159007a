import type {SharedLink} from '@/platform/shareSheet/contract'
import {shareSheet} from '@/platform/shareSheet/shareSheet'

import {copy} from './copy'
import {generateLink} from './generateLink'

/** Opens the share sheet, or copies the link if the device has no share sheet. Never rejects. */
export async function share(link: SharedLink) {
  if (!(await shareSheet.open(link))) await copy(link.url, 'Link berhasil disalin')
}

/** Shares the short form of a link, or nothing if the link can't be shortened. Never rejects. */
export async function shareShortLink(title: string, link: string) {
  const url = await generateLink(link).catch(() => undefined)
  if (url) await share({title, url})
}
