import {atom} from 'jotai'
import {useEffect, useMemo} from 'react'

import {usePagedList} from '@/core/query/usePagedList'
import {useRowsInView} from '@/core/query/useRowsInView'
import {useCellValue} from '@/core/state/useCell'
import {aWelcomeHubPlaceholder, endWelcome} from '@/shared/hub/welcome'

import {afPostGoneAt, isReadOnly} from '../state/posts'
import {fetchListTimeline} from '../state/timelineState'
import type {SentPost} from '../state/types'

/** The posts of one member; with "", of all members. */
export function useFeed(memberid: string) {
  const feed = usePagedList(fetchListTimeline({memberid}))
  const rows = useCellValue(useMemo(() => shownPostsOf(feed.rows), [feed.rows]))
  const isWelcomeOver = useCellValue(aWelcomeHubPlaceholder) && rows.length > 0

  useEffect(() => {
    // Once there is a post to show, the welcome card never appears again.
    if (isWelcomeOver) endWelcome()
  }, [isWelcomeOver])

  return useRowsInView(feed, rows)
}

function shownPostsOf(listed: SentPost[]) {
  // A post repeats when a new one moves it to the next page.
  const posts = [...new Map(listed.map(post => [post.id, post])).values()]
  return atom(get => posts.filter(post => !isReadOnly(post) && !get(afPostGoneAt(post.id))))
}
