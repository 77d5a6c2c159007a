import {setterForCurrentMember, type Setter} from '@/core/state/cells'
import {memberCellFamily} from '@/core/state/families'
import {nextMoment, withAnswer, withChange} from '@/core/state/newest'

/** How the viewer and another member stand to each other. Absent while nobody has told us. */
export type Relation = {
  isFollowed?: boolean
  followsViewer?: boolean
  /** The answer to a change was lost, and no later one has told yet what became of it. */
  isUnanswered?: boolean
}

/** The one follow state of each member. Every follow button, link and row reads it. */
export const afRelation = memberCellFamily<string, Relation>('relation', {})

/** From a record's or a row's two texts, such as "Following" and "Not Followed". */
export const relationOf = (followStatus?: string, followedStatus?: string): Relation => ({
  isFollowed: followStatus === 'Following',
  followsViewer: followedStatus === 'Followed',
})

/** For what the viewer has just done. */
export const changeRelation = (set: Setter, memberId: string, change: Relation) =>
  set(afRelation(memberId), held => withChange(held, change))

/**
 * Call it before asking the server about members. An answer may be older than a follow that was
 * made while it was on its way, and then the follow stays.
 */
export function expectRelations() {
  const set = setterForCurrentMember()
  const askedAt = nextMoment()

  return (memberId: string, relation: Relation) =>
    set(afRelation(memberId), held =>
      withAnswer(held, {...held, ...relation, isUnanswered: false}, askedAt),
    )
}
