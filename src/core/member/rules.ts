import type {HubMemberProfile, Profile} from './types'

/** `had_onboarding` is 0 as a number or a text. Null and "" say nothing, and don't count. */
export const needsHubOnboarding = (profile?: Pick<HubMemberProfile, 'had_onboarding'> | null) =>
  profile?.had_onboarding === 0 || profile?.had_onboarding === '0'

export const hasPin = (profile?: Pick<Profile, 'pin_activated'> | null) =>
  Boolean(profile?.pin_activated)
