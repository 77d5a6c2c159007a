import {AnalyticsMonitoring} from '@/core/analytics/AnalyticsMonitoring'
import {agreed, writeFailure, type Answer} from '@/core/api/envelope'
import {aMemberDashboardProfileTimelineByToken, aProfileData} from '@/core/member/cells'
import {showSnackbar, SNACKBAR_LONG_MS} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'
import {tellOutcome} from '@/core/tasks/tellOutcome'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {waitAtMost} from '@/core/timing'
import {refetchOwnFeeds} from '@/features/hub-feed/state/feeds'
import {aHasSavedProfile, getMemberProfileByTokenTask} from '@/shared/hub/ownProfile'

import {changeOwnRecords, checkStored} from '../ownRecords'
import {getCountry, postCity, updateProfileTimeline} from './profileTimelineEditApi'
import {
  hasStored,
  saveProblem,
  sentFields,
  withEdits,
  type HubProfileForm,
  type SaveType,
} from './rules'

export const fetchCountries = () => ({
  key: ['countries'] as const,
  fetch: getCountry,
  failsOnRefusal: true,
})

export const fetchCities = (country: string) => ({
  key: ['cities', country] as const,
  fetch: () => postCity({country}),
  failsOnRefusal: true,
})

type Save = {type: SaveType; edits: HubProfileForm; whenLoaded: () => Promise<void>}

/** A save waits at most this long for the newest profile, if it can use an older copy instead. */
const RELOAD_LIMIT_MS = 2000

/**
 * Shown as the result when the answer to a save was lost, but the reloaded profile has the edits.
 */
const SAVED = {status: true, message: 'Profil berhasil diperbarui'}

const saveFailure = (answer: Answer) => writeFailure(answer, 'Perubahan profilmu', 'disimpan')

/**
 * The server replaces every field of the profile, so a save sends the whole loaded profile with the
 * edits.
 */
export const updateProfileTimelineTask: ExclusiveTask<[Save]> =
  context =>
  async ({type, edits, whenLoaded}) => {
    const {set, hasMemberLeft} = context
    const loadProfile = getMemberProfileByTokenTask(context)
    const isKnown = readCell(aMemberDashboardProfileTimelineByToken) !== null
    await (isKnown ? waitAtMost(RELOAD_LIMIT_MS, whenLoaded()) : whenLoaded())
    if (!readCell(aMemberDashboardProfileTimelineByToken)) await loadProfile()
    if (hasMemberLeft()) return

    const profile = readCell(aMemberDashboardProfileTimelineByToken)
    const form = withEdits(profile, edits)
    const problem = profile ? saveProblem(type, form) : saveFailure({status: false})
    if (problem) return showSnackbar(problem, SNACKBAR_LONG_MS)

    const answer = await updateProfileTimeline(form)
    const isSaved = await checkStored(context, answer, now => hasStored(now, edits, profile))
    if (hasMemberLeft()) return
    if (!isSaved) return showSnackbar(saveFailure(answer), SNACKBAR_LONG_MS)
    tellOutcome(agreed(answer) ? answer : SAVED)

    const pictures = agreed(answer) ? answer.data : readCell(aMemberDashboardProfileTimelineByToken)
    const {member_photo, member_cover} = pictures ?? {}
    // An answer without the URL of a picture changes nothing about that picture.
    changeOwnRecords(set, {
      ...sentFields(form),
      ...(member_photo && {member_photo}),
      ...(member_cover && {member_cover}),
    })
    const member = readCell(aProfileData)
    if (member) void AnalyticsMonitoring.setUserProperties(member)
    refetchOwnFeeds()
    set(aHasSavedProfile, true)
    void loadProfile()
    return true
  }

export const DoUpdateProfileTimeline = () =>
  useExclusiveTask('updateProfileTimeline', updateProfileTimelineTask)
