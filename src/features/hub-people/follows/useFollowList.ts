import {useRef, useState} from 'react'

import {useDebounce} from '@/core/hooks/useDebounce'
import {useOnReturn} from '@/core/hooks/useOnReturn'
import {sMemberId} from '@/core/member/cells'
import {refetchPages} from '@/core/query/useCatchUp'
import {usePagedList} from '@/core/query/usePagedList'
import {useCellValue} from '@/core/state/useCell'
import {DoGetMemberProfile} from '@/shared/hub/memberProfileState'

import type {FollowListSource} from './followListState'

const TYPING_PAUSE_MS = 1000

export type FollowListState = ReturnType<typeof useFollowList>

/**
 * A member's followers, or the members they follow. Without `memberId`, the member is the viewer.
 */
export function useFollowList(source: FollowListSource, memberId: string | undefined) {
  const viewerId = useCellValue(sMemberId)
  const ownerId = memberId || viewerId
  const [typed, setTyped] = useState('')
  const [search, setSearch] = useState('')
  const typing = useDebounce()
  const query = source({memberid: ownerId, search})
  const list = usePagedList(query)
  const hasShifted = useRef(false)
  const loadOwner = DoGetMemberProfile()

  function type(text: string) {
    setTyped(text)
    typing.cancel()
    if (text) typing.schedule(() => setSearch(text.trim()), TYPING_PAUSE_MS)
    else setSearch('')
  }

  function startOver() {
    // During a search, `type('')` ends the search, and that already loads the whole list.
    if (!search) void list.reload()
    type('')
  }

  function refresh() {
    startOver()
    void loadOwner.execute(ownerId)
  }

  /**
   * Call it when a follower was removed, since the server's next page then begins one follower too
   * late.
   */
  function noteRemoval() {
    hasShifted.current = true
  }

  function fetchNextPage() {
    if (!hasShifted.current || !list.hasNextPage) return list.fetchNextPage()
    hasShifted.current = false
    void refetchPages(query).then(list.fetchNextPage)
  }

  useOnReturn(() => type(''))

  return {
    list: {...list, fetchNextPage},
    ownerId,
    isOwn: ownerId === viewerId,
    typed,
    search,
    type,
    startOver,
    refresh,
    noteRemoval,
  }
}
