import {useState} from 'react'

import {generateLink} from '@/core/generateLink'
import {share} from '@/core/share'

/** Shares the short form of a link, or the link itself when it can't be shortened. */
export function useShareLink() {
  const [isSharing, setSharing] = useState(false)

  async function shareLink({title, link}: {title: string; link: string}) {
    setSharing(true)
    await share({title, url: generateLink(link).catch(() => link)})
    setSharing(false)
  }

  return {isSharing, shareLink}
}
