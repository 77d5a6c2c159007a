import {isYes} from '../api/shape'
import type {HubMemberProfile, Profile} from './types'

/** In `had_onboarding`, 0, "0", "" and null mean "no". False while the profile has not loaded. */
export const needsHubOnboarding = (profile?: Pick<HubMemberProfile, 'had_onboarding'> | null) =>
  Number(profile?.had_onboarding) === 0

export const hasPin = (profile?: Pick<Profile, 'pin_activated'> | null) =>
  isYes(profile?.pin_activated)
