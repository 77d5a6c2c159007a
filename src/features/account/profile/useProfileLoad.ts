import {useEffect, useEffectEvent, useState} from 'react'

import {useMountEffect} from '@/core/hooks/useMountEffect'
import {useOnReconnect} from '@/core/hooks/useOnReconnect'
import {aProfileData} from '@/core/member/cells'
import {getProfileTask} from '@/core/member/tasks'
import type {ScreenProps} from '@/core/navigation/routes'
import {useOnNotified} from '@/core/navigation/openNotified'
import {readCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {runTask} from '@/core/tasks/runTask'
import {
  afMemberDashboardProfileTimeline,
  DoGetMemberProfile,
  getMemberProfileTask,
} from '@/shared/hub/memberProfileState'

import {isCompleteRecord} from './rules'

/**
 * Loads a member's hub profile, unless the app already has it. The viewer's own profile (a route
 * without `memberId`) and one opened by a notification (`isRequest`) always load.
 */
export function useProfileLoad(memberId: string, {route, navigation}: ScreenProps<'Profile'>) {
  const viewer = useCellValue(aProfileData)
  const record = DoGetMemberProfile()
  const [isOpening, setOpening] = useState(
    () => memberId !== '' && !isCompleteRecord(held(memberId)),
  )
  const [isRefreshing, setRefreshing] = useState(false)
  // A profile that has never loaded can contain follow counters, but no `member_id`.
  const isMissing = !useCellValue(afMemberDashboardProfileTimeline(memberId))?.member_id
  const isNamed = Boolean(route.params?.memberId)

  const load = () => record.execute(memberId).then(() => setOpening(false))

  useMountEffect(() => {
    const isRequest = route.params?.isRequest
    if (isNamed && (isOpening || isRequest)) void load()
    if (isRequest) navigation.setParams({memberId, isRequest: false})
  })

  useOnNotified(load)

  const loadViewer = useEffectEvent((viewerId?: string) => {
    if (!isNamed && memberId) void load()
    // Loads the viewer's own profile along with another member's, since following that member
    // changes a counter in both.
    else if (viewerId && viewerId !== memberId && !held(memberId)?.member_username) {
      void runTask(getMemberProfileTask, viewerId)
    }
  })
  useEffect(() => loadViewer(viewer?.member_id), [viewer])

  async function refresh() {
    setRefreshing(true)
    // Without a `memberId`, the viewer's account has not loaded yet. Once it has, the effect above
    // loads the profile.
    await (memberId ? load() : runTask(getProfileTask))
    setRefreshing(false)
  }

  const whenLoaded = isMissing ? 'failed' : 'ready'
  const status = memberId === '' ? 'idle' : isOpening ? 'loading' : whenLoaded
  useOnReconnect(() => status === 'failed' && refresh())
  return {status, isRefreshing, refresh} as const
}

const held = (memberId: string) => readCell(afMemberDashboardProfileTimeline(memberId))
