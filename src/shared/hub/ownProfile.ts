import {getMemberProfileByToken} from '@/core/member/api'
import {aMemberDashboardProfileTimelineByToken, sToken} from '@/core/member/cells'
import {needsHubOnboarding} from '@/core/member/rules'
import {holdRecord} from '@/core/member/tasks'
import {memberCell, readCell} from '@/core/state/cells'
import {asyncStorage} from '@/core/storage/asyncStorage'
import type {Task} from '@/core/tasks/runTask'
import {useTask} from '@/core/tasks/useTask'

import {aWelcomeHubPlaceholder} from './welcome'

/** The profile was saved just now. The settings lists pause for it, and set this back. */
export const aHasSavedProfile = memberCell('hasSavedProfile', false)

/** Loads the member's own hub profile, and prepares the welcome card for one who is new there. */
export const getMemberProfileByTokenTask: Task<[token?: string]> =
  ({set, snapshot}) =>
  async token => {
    const request = getMemberProfileByToken({token: token ?? snapshot(sToken)})
    const profile = await holdRecord(set, aMemberDashboardProfileTimelineByToken, request)
    if (!needsHubOnboarding(profile) || snapshot(aWelcomeHubPlaceholder)) return

    set(aWelcomeHubPlaceholder, true)
    // The cell stays off when the member has left meanwhile, and then so must the stored flag.
    if (readCell(aWelcomeHubPlaceholder)) asyncStorage.set('WELCOME_HUB', 'true')
  }

export const DoGetMemberProfileByToken = () => useTask(getMemberProfileByTokenTask)
