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
 * Loads the member's record from the hub. If the app already has the complete record, it shows at
 * once, and is requested again only if the route has no `memberId` or sets `isRequest`.
 */
export function useProfileLoad(memberId: string, {route, navigation}: ScreenProps<'Profile'>) {
  const viewer = useCellValue(aProfileData)
  const record = DoGetMemberProfile()
  const [isOpening, setOpening] = useState(
    () => memberId !== '' && !isCompleteRecord(held(memberId)),
  )
  const [isRefreshing, setRefreshing] = useState(false)
  // Following a member writes a counter into their record, even if the record was never loaded. So
  // a loaded record is recognised by its id.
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
    // Following somebody here also changes a counter in the viewer's own record, so that record has
    // to be loaded too.
    else if (viewerId && viewerId !== memberId && !held(memberId)?.member_username) {
      void runTask(getMemberProfileTask, viewerId)
    }
  })
  useEffect(() => loadViewer(viewer?.member_id), [viewer])

  async function refresh() {
    setRefreshing(true)
    // The id is missing while the viewer's own profile has not loaded. So the profile is loaded
    // first, and then `loadViewer` requests the hub record.
    await (memberId ? load() : runTask(getProfileTask))
    setRefreshing(false)
  }

  const whenLoaded = isMissing ? 'failed' : 'ready'
  const status = memberId === '' ? 'idle' : isOpening ? 'loading' : whenLoaded
  return {status, isRefreshing, refresh} as const
}

const held = (memberId: string) => readCell(afMemberDashboardProfileTimeline(memberId))
