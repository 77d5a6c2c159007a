import {copy} from '@/core/copy'
import {generateLink} from '@/core/generateLink'
import {showSnackbar} from '@/core/snackbar'
import {runTask} from '@/core/tasks/runTask'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {delay} from '@/core/timing'
import {urlOpener} from '@/platform/links/urlOpener'

import {postShareCountTimelineTask} from '../state/timelineState'
import type {TimelinePost} from '../state/types'

/**
 * After this time the share sheet has closed. A message that shows earlier would disappear with it.
 */
const COPY_DELAY_MS = 500

/** The link is appended to these URLs. If the first can't be opened, the next one is tried. */
const SHARE_PAGES = {
  Facebook: ['https://www.facebook.com/sharer/sharer.php?u='],
  Twitter: ['https://twitter.com/intent/tweet?url='],
  WhatsApp: ['whatsapp://send?text=', 'https://api.whatsapp.com/send?text='],
}

export type ShareWay = keyof typeof SHARE_PAGES | 'Salin Link'

/** Escapes what would end or change the value of a query parameter. The rest stays readable. */
const asQueryValue = (link: string) => link.replace(/[&#%+\s]/g, encodeURIComponent)

async function openFirst(addresses: string[]) {
  for (const address of addresses) if (await urlOpener.tryOpen(address)) return
  showSnackbar('Tidak bisa membuka aplikasi')
}

const sharePostTask: ExclusiveTask<[TimelinePost, ShareWay]> = () => async (post, way) => {
  const longLink = `${post.share_url}?type=feed&value=${post.id}`
  const shortening = generateLink(longLink).catch(() => undefined)

  if (way === 'Salin Link') {
    const link = shortening.then(async shortLink => {
      await delay(COPY_DELAY_MS)
      return shortLink || longLink
    })
    void copy(link, 'Tautan ke postingan disalin')
    await shortening
  } else {
    const value = (await shortening) || asQueryValue(longLink)
    void openFirst(SHARE_PAGES[way].map(page => page + value))
  }
  void runTask(postShareCountTimelineTask, {id: post.id, type: 'feed'})
  return true
}

export const DoSharePost = (postId: string) => useExclusiveTask(`share/${postId}`, sharePostTask)
