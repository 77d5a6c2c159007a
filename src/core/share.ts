import {shareSheet} from '@/platform/shareSheet/shareSheet'

import {copy} from './copy'
import {generateLink} from './generateLink'

/** Without a `url`, nothing is shared. */
type Link = {title: string; url: string | undefined | Promise<string | undefined>}

/**
 * Opens the share sheet, or copies the link if the device has no share sheet. Like `copy`, call it
 * right when the member presses. Never rejects.
 */
export const share = (link: Link) => copy(linkUnlessShared(link), 'Link berhasil disalin')

async function linkUnlessShared(link: Link) {
  const url = await link.url
  return url && !(await shareSheet.open({title: link.title, url})) ? url : undefined
}

/** Shares the short form of a link, or nothing if the link can't be shortened. Never rejects. */
export const shareShortLink = (title: string, link: string) =>
  share({title, url: generateLink(link).catch(() => undefined)})
