import {isYes} from '../api/shape'
import type {HubMemberProfile, Profile} from './types'

/** `had_onboarding` reads as the number 0. Null and "" do, a missing field or record does not. */
export const needsHubOnboarding = (profile?: Pick<HubMemberProfile, 'had_onboarding'> | null) =>
  Number(profile?.had_onboarding) === 0

export const hasPin = (profile?: Pick<Profile, 'pin_activated'> | null) =>
  isYes(profile?.pin_activated)
