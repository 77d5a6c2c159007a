import type {SharedLink} from '@/platform/shareSheet/contract'
import {shareSheet} from '@/platform/shareSheet/shareSheet'

import {copy} from './copy'
import {generateLink} from './generateLink'

/** Offers a link in the share sheet, or copies it where there is none. Never rejects. */
export async function share(link: SharedLink) {
  if (!(await shareSheet.open(link))) await copy(link.url, 'Link berhasil disalin')
}

/** Shares the short form of a link. Never rejects. */
export async function shareShortLink(title: string, link: string) {
  const url = await generateLink(link).catch(() => undefined)
  if (url) await share({title, url})
}
