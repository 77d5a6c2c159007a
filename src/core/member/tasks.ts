import {AnalyticsMonitoring} from '../analytics/AnalyticsMonitoring'
import {AnalyticsMonitoringEvent} from '../analytics/AnalyticsMonitoringEvent'
import {agreed, failureMessage, type Answer} from '../api/envelope'
import {composeImageObject} from '../format/files'
import {getAppVersionLabel} from '../getAppVersionLabel'
import {showSnackbar} from '../snackbar'
import {readCell, type Cell, type Setter} from '../state/cells'
import {nextMoment, withAnswer} from '../state/newest'
import {runTask, type Task} from '../tasks/runTask'
import {useTask} from '../tasks/useTask'
import {
  changeAvatar,
  getDashboard,
  getListReview,
  getMemberProfileByToken,
  getProfile,
  getStoreProfileSettings,
} from './api'
import {
  aDashboardData,
  aListReview,
  aMemberDashboardProfileTimelineByToken,
  aProfileData,
  aSelectedAvatar,
  aStoreProfileByToken,
  sIsMember,
  sToken,
} from './cells'
import type {Profile, UnreviewedTransaction} from './types'

/** Writes the answer's data to the cell, and returns that data. Undefined after a failure. */
export async function holdRecord<T extends object>(
  set: Setter,
  target: Cell<T | null>,
  request: Promise<Answer<T>>,
) {
  const askedAt = nextMoment()
  const answer = await request
  const record = (answer?.errorStatus === undefined && answer?.data) || undefined
  // A failure must not empty the cell: the member would seem to have no PIN, store or money.
  if (record) set(target, held => withAnswer(held, record, askedAt))
  return record
}

/** Returns the cell's value, and loads it first if it is missing. Null when that fails. */
export async function heldOrLoaded<T>(target: Cell<T | null>, load: Task) {
  if (readCell(target) === null) await runTask(load)
  return readCell(target)
}

/** `token` is for use during a sign-in, when the session doesn't hold the member's token yet. */
export const profileAndStoreTask: Task<[token?: string]> =
  ({set, snapshot}) =>
  async (givenToken = '') => {
    const token = snapshot(sToken) || givenToken
    await holdRecord(set, aProfileData, getProfile(token))
    await holdRecord(set, aStoreProfileByToken, getStoreProfileSettings(token))
  }

/** Loads the member's profile, their store's profile and their profile in the hub. */
export const profileTask: Task<[token?: string]> =
  context =>
  async (givenToken = '') => {
    const {set, snapshot} = context
    const token = snapshot(sToken) || givenToken
    await profileAndStoreTask(context)(token)
    await holdRecord(set, aMemberDashboardProfileTimelineByToken, getMemberProfileByToken({token}))
  }

export const getProfileTask: Task<[token?: string, isLogin?: boolean, socialLogin?: string]> =
  ({set, snapshot, hasMemberLeft}) =>
  async (givenToken = '', isLogin = false, socialLogin = '-') => {
    const request = getProfile(snapshot(sToken) || givenToken)
    const profile = await holdRecord(set, aProfileData, request)
    // If the token was refused, the session has ended, and there is no sign-in to report.
    if (isLogin && !hasMemberLeft()) void reportLogin(profile, socialLogin)
  }

/** The user id goes first: otherwise, the analytics services would count the event as a guest's. */
async function reportLogin(profile: Profile | undefined, socialLogin: string) {
  await AnalyticsMonitoring.logUserID(profile?.member_id ?? '')
  void AnalyticsMonitoring.logEvent(AnalyticsMonitoringEvent.name.userLogin, {
    store_status: profile?.store_id ? 'yes' : 'no',
    user_id: profile?.member_id,
    version: await getAppVersionLabel(),
    social_login: socialLogin,
  })
  if (profile) void AnalyticsMonitoring.setUserProperties(profile)
}

/** For screens that need the profile, since its load at the start of the app may have failed. */
export function requestMissingProfile() {
  if (readCell(sIsMember) && !readCell(aProfileData)) void runTask(profileTask)
}

export const dashboardTask: Task =
  ({set, snapshot}) =>
  async () => {
    await holdRecord(set, aDashboardData, getDashboard(snapshot(sToken)))
  }

export const getListReviewTask: Task<[], Answer<UnreviewedTransaction[]>> =
  ({set, snapshot, hasMemberLeft}) =>
  async () => {
    const answer = await getListReview({token: snapshot(sToken)})
    if (agreed(answer) && answer.data) set(aListReview, answer.data)
    else if (!hasMemberLeft()) showSnackbar(failureMessage(answer))
    return answer
  }

export const changeAvatarTask: Task<[], Answer<Profile>> =
  ({set, snapshot}) =>
  async () => {
    const photo = composeImageObject(snapshot(aSelectedAvatar))
    if (!photo) return undefined
    const request = changeAvatar({token: snapshot(sToken), photo})
    await holdRecord(set, aProfileData, request)
    return request
  }

export const DoGetProfile = () => useTask(profileTask)
export const DoGetProfileToken = () => useTask(getProfileTask, {secret: true})
export const DoGetDashboard = () => useTask(dashboardTask)
export const DoGetListReview = () => useTask(getListReviewTask)

/** @offered Unused for now: no screen changes the avatar this way. */
export const DoChangeAvatar = () =>
  useTask(changeAvatarTask, {key: 'changeAvatar', exclusive: true})
