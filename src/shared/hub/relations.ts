import {setterForCurrentMember, type Setter} from '@/core/state/cells'
import {memberCellFamily} from '@/core/state/families'
import {nextMoment, withAnswer, withChange} from '@/core/state/newest'

/**
 * Whether the viewer and another member follow each other. A field is undefined until the server
 * has told it.
 */
export type Relation = {
  isFollowed?: boolean
  followsViewer?: boolean
  /** The last change got no answer, so the fields above may be wrong until the next load. */
  isUnanswered?: boolean
}

/** For each member, the relation that all follow buttons, links and rows show. */
export const afRelation = memberCellFamily<string, Relation>('relation', {})

/**
 * Reads a relation from the two texts in a member's record, such as "Following" and "Not Followed".
 */
export const relationOf = (followStatus?: string, followedStatus?: string): Relation => ({
  isFollowed: followStatus === 'Following',
  followsViewer: followedStatus === 'Followed',
})

/** Records a change by the viewer, which no answer to an earlier request can overwrite. */
export const changeRelation = (set: Setter, memberId: string, change: Relation) =>
  set(afRelation(memberId), held => withChange(held, change))

/** Returns a function that saves the relations from the next request's answer. */
export function expectRelations() {
  const set = setterForCurrentMember()
  const askedAt = nextMoment()

  /** Call this function for each member in the request's answer. */
  return (memberId: string, relation: Relation) =>
    set(afRelation(memberId), held =>
      withAnswer(held, {...held, ...relation, isUnanswered: false}, askedAt),
    )
}
