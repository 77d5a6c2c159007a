import {isYes} from '../api/shape'
import type {HubMemberProfile, Profile} from './types'

/** True if `had_onboarding` is 0, "0", "" or null, but false if it is missing. */
export const needsHubOnboarding = (profile?: Pick<HubMemberProfile, 'had_onboarding'> | null) =>
  Number(profile?.had_onboarding) === 0

export const hasPin = (profile?: Pick<Profile, 'pin_activated'> | null) =>
  isYes(profile?.pin_activated)
