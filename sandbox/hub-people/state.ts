import type {State} from '../state.ts'

export const LINK_NAMES = ['website', 'instagram', 'telegram', 'facebook'] as const

/** What the hub knows of a member, beyond the account. */
export type HubProfile = {
  website: string
  isPrivate: boolean
  links: Partial<Record<(typeof LINK_NAMES)[number], string>>
  /** The ids of the favourite games, in the order chosen. They are brands of the catalogue. */
  gameIds: string[]
  /** Epoch milliseconds. Absent until the member changes the username for the first time. */
  usernameChangedAt?: number
}

export type Follow = {followerId: string; followedId: string}

export function createHubPeopleState() {
  const profiles = new Map<string, HubProfile>()

  return {
    /** The newest first. */
    follows: [] as Follow[],
    of(memberId: string): HubProfile {
      const profile = profiles.get(memberId) ?? blankProfile()
      profiles.set(memberId, profile)
      return profile
    },
  }
}

const blankProfile = (): HubProfile => ({website: '', isPrivate: false, links: {}, gameIds: []})

export const follows = (state: State, followerId: string, followedId: string) =>
  state.hubPeople.follows.some(
    each => each.followerId === followerId && each.followedId === followedId,
  )

export const followerIdsOf = (state: State, memberId: string) =>
  state.hubPeople.follows.filter(each => each.followedId === memberId).map(each => each.followerId)

export const followedIdsOf = (state: State, memberId: string) =>
  state.hubPeople.follows.filter(each => each.followerId === memberId).map(each => each.followedId)

export function endFollow({hubPeople}: State, followerId: string, followedId: string) {
  hubPeople.follows = hubPeople.follows.filter(
    each => each.followerId !== followerId || each.followedId !== followedId,
  )
}
