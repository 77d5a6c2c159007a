import {getMemberProfileByToken} from '@/core/member/api'
import {aMemberDashboardProfileTimelineByToken, sToken} from '@/core/member/cells'
import {needsHubOnboarding} from '@/core/member/rules'
import {holdRecord} from '@/core/member/tasks'
import {memberCell, readCell} from '@/core/state/cells'
import {asyncStorage} from '@/core/storage/asyncStorage'
import type {Task} from '@/core/tasks/runTask'
import {useTask} from '@/core/tasks/useTask'

import {aWelcomeHubPlaceholder} from './welcome'

/**
 * True once the profile was saved. `SettingLists` then shows a spinner for a second, and sets it
 * back to false.
 */
export const aHasSavedProfile = memberCell('hasSavedProfile', false)

/** Loads the member's own hub profile. A newcomer to the hub gets the welcome card. */
export const getMemberProfileByTokenTask: Task<[token?: string]> =
  ({set, snapshot}) =>
  async token => {
    const request = getMemberProfileByToken({token: token ?? snapshot(sToken)})
    const profile = await holdRecord(set, aMemberDashboardProfileTimelineByToken, request)
    if (!needsHubOnboarding(profile) || snapshot(aWelcomeHubPlaceholder)) return

    set(aWelcomeHubPlaceholder, true)
    // `set` does nothing if the member has signed out meanwhile. Then nothing is saved either.
    if (readCell(aWelcomeHubPlaceholder)) asyncStorage.set('WELCOME_HUB', 'true')
  }

export const DoGetMemberProfileByToken = () => useTask(getMemberProfileByTokenTask)
