import {setterForCurrentMember, type Setter} from '@/core/state/cells'
import {memberCellFamily} from '@/core/state/families'

/** How the viewer and another member stand to each other. Absent while nobody has told us. */
export type Relation = {isFollowed?: boolean; followsViewer?: boolean}

/** The one follow state of each member. Every follow button, link and row reads it. */
export const afRelation = memberCellFamily<string, Relation>('relation', {})

let lastChange = 0
const changeNumbers = new Map<string, number>()

/** From a record's or a row's two texts, such as "Following" and "Not Followed". */
export const relationOf = (followStatus?: string, followedStatus?: string): Relation => ({
  isFollowed: followStatus === 'Following',
  followsViewer: followedStatus === 'Followed',
})

/** For what the viewer has just done. */
export function changeRelation(set: Setter, memberId: string, change: Relation) {
  changeNumbers.set(memberId, ++lastChange)
  set(afRelation(memberId), held => ({...held, ...change}))
}

/**
 * Call it before asking the server about members. An answer may be older than a follow that was
 * made while it was on its way, and then `learn` leaves that member alone.
 */
export function expectRelations() {
  const set = setterForCurrentMember()
  const askedAfter = lastChange
  const isOutdated = (memberId: string) => (changeNumbers.get(memberId) ?? 0) > askedAfter

  function learn(memberId: string, relation: Relation) {
    // What the change did not touch is still news, if nothing was known of it.
    set(afRelation(memberId), held =>
      isOutdated(memberId) ? {...relation, ...held} : {...held, ...relation},
    )
  }

  return {learn, isOutdated}
}
