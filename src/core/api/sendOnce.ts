import {memberCell, readCell, watchMember, writeCell} from '../state/cells'
import {push} from '../state/updaters'
import {agreed, outcomeOf, type Answer} from './envelope'

type Sending<Data> = {
  /**
   * True if an earlier try got no answer, so that nobody knows whether the server has carried it
   * out.
   */
  isUnanswered: boolean
  send: () => Promise<Answer<Data>>
  /**
   * Asks the server whether it has saved what was sent. Returns a success with the saved record, or
   * a refusal if the server doesn't have it. Undefined if no answer came, or the server was too
   * busy to look.
   */
  find: () => Promise<Answer<Data>>
}

/**
 * For a write that must not be saved twice, such as a comment. When no answer comes, this asks the
 * server for the saved record (`find`).
 *
 * Undefined means that the server may have saved the write, or may yet save it. The caller then
 * keeps what was sent, and passes `isUnanswered` when the member tries again.
 */
export async function sendOnce<Data>({
  isUnanswered,
  send,
  find,
}: Sending<Data>): Promise<Answer<Data>> {
  const hasMemberLeft = watchMember()
  const earlier = isUnanswered ? await find() : {status: false}
  if (outcomeOf(earlier) !== 'refused') return earlier
  // The member may have signed out while `find` was running. The request would then be sent in the
  // name of whoever is signed in now.
  if (hasMemberLeft()) return undefined

  const answer = await send()
  if (outcomeOf(answer) !== 'unknown' || hasMemberLeft()) return answer
  const found = await find()
  return agreed(found) ? found : undefined
}

/**
 * The comments, posts and replies that earlier requests have created, such as "comment/12".
 * `claimRecord` never takes them for the result of another request.
 */
const aClaimedRecords = memberCell<string[]>('@app/answers', [])

/**
 * Call it when the server has answered with a new comment, post or reply. Otherwise, `claimRecord`
 * could later take this record for the result of another request with the same text.
 */
export const markAsClaimed = (kind: string, id: string) =>
  writeCell(aClaimedRecords, push(`${kind}/${id}`))

/**
 * After a lost answer, finds the comment, post or reply that the request has created. `lookAlikes`
 * have the text that was sent, and `before` has the ids that existed before the first try. Without
 * `before`, the new record can't be told from older ones.
 */
export function claimRecord<Row extends {id: string}>(
  kind: string,
  lookAlikes: readonly Row[],
  before: readonly string[] | undefined,
) {
  const taken = readCell(aClaimedRecords)
  const found =
    before && lookAlikes.find(({id}) => !before.includes(id) && !taken.includes(`${kind}/${id}`))
  if (found) markAsClaimed(kind, found.id)
  return found
}
