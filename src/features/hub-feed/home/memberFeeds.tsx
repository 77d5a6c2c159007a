/*
 * Puts one member's posts on a screen in two ways: the bare timeline, or the timeline with a
 * profile header under a fading top bar.
 */
import type {ScreenProps} from '@/core/navigation/routes'
import {useOnNotified} from '@/core/navigation/openNotified'
import {runTask} from '@/core/tasks/runTask'
import {getMemberProfileTask} from '@/shared/hub/memberProfileState'
import {Screen} from '@/ui/layout/Screen'

import {Timeline} from '../feed/Timeline'
import {HubAnimatedHeader} from './HubAnimatedHeader'
import {useHeaderFade} from './useHeaderFade'

export const TimelineScreen = ({route}: ScreenProps<'Timeline'>) => (
  <Screen>
    <Timeline profileId={route.params?.profileId} />
  </Screen>
)

/**
 * A member's profile while the switch `MENU_NEW_DASHBOARD` is off: cover and name above the posts.
 */
export function ClassicDashboardProfile({route}: ScreenProps<'DashboardProfile'>) {
  // Links the two children: the timeline's scroll offset feeds `onScroll`, and the bar takes its
  // background from the same number through `style`.
  const fade = useHeaderFade()
  useOnNotified(() => runTask(getMemberProfileTask, route.params.memberId))

  return (
    <Screen edges={['bottom']}>
      <HubAnimatedHeader haveArrowBack animatedStyle={fade.style} />
      <Timeline hasProfileHeader profileId={route.params.memberId} onScroll={fade.onScroll} />
    </Screen>
  )
}
