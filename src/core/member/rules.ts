import {isYes} from '../api/shape'
import type {HubMemberProfile, Profile} from './types'

/** False until the profile has loaded. In `had_onboarding`, 0, "0", "" and null mean "no". */
export const needsHubOnboarding = (profile?: Pick<HubMemberProfile, 'had_onboarding'> | null) =>
  Number(profile?.had_onboarding) === 0

export const hasPin = (profile?: Pick<Profile, 'pin_activated'> | null) =>
  isYes(profile?.pin_activated)
