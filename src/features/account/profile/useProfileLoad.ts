import {useEffect, useEffectEvent, useState} from 'react'

import {useMountEffect} from '@/core/hooks/useMountEffect'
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
 * Loads a member's profile in the social hub. A profile that the app already has completely shows
 * at once, and is requested again only if the route has no `memberId` or sets `isRequest`.
 */
export function useProfileLoad(memberId: string, {route, navigation}: ScreenProps<'Profile'>) {
  const viewer = useCellValue(aProfileData)
  const record = DoGetMemberProfile()
  const [isOpening, setOpening] = useState(
    () => memberId !== '' && !isCompleteRecord(held(memberId)),
  )
  const [isRefreshing, setRefreshing] = useState(false)
  // Following a member writes a counter into their hub profile, even if that was never loaded. So
  // only a profile with an id counts as loaded.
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
    // This is another member's page. Following somebody here also changes the viewer's own follow
    // counter, so the viewer's profile must be loaded as well.
    else if (viewerId && viewerId !== memberId && !held(memberId)?.member_username) {
      void runTask(getMemberProfileTask, viewerId)
    }
  })
  useEffect(() => loadViewer(viewer?.member_id), [viewer])

  async function refresh() {
    setRefreshing(true)
    // `memberId` is missing while the viewer's own account has not loaded. So the account is loaded
    // first, and then `loadViewer` requests the hub profile.
    await (memberId ? load() : runTask(getProfileTask))
    setRefreshing(false)
  }

  const whenLoaded = isMissing ? 'failed' : 'ready'
  const status = memberId === '' ? 'idle' : isOpening ? 'loading' : whenLoaded
  return {status, isRefreshing, refresh} as const
}

const held = (memberId: string) => readCell(afMemberDashboardProfileTimeline(memberId))
