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
   * a refusal if the server doesn't have it. Undefined if that stays unknown: no answer came, or
   * the server was too busy to look (`isVerdict`).
   */
  find: () => Promise<Answer<Data>>
}

/**
 * For a write that must not be saved twice, such as a comment. It needs a way to ask the server
 * later whether the write was saved.
 *
 * When no answer comes, this looks for the saved record. If there is none yet, a slow server may
 * still save it, so the result is undefined. The caller then tells the member that it may be saved,
 * and keeps what was sent. When the member tries again, the caller passes `isUnanswered`, and this
 * looks for the record before it sends anything.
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
 * The comments, posts and replies that are known to come from one of the member's requests, such as
 * "comment/12". `claimRecord` skips them: another request can't have created them.
 */
const aClaimedRecords = memberCell<string[]>('@app/answers', [])

/**
 * Call it when the server has answered with the new record, such as a comment. If a second comment
 * with the same text gets no answer, `claimRecord` then doesn't mistake the first one for it.
 */
export const markAsClaimed = (kind: string, id: string) =>
  writeCell(aClaimedRecords, push(`${kind}/${id}`))

/**
 * After a lost answer, finds the record that the request has created, such as a comment.
 * `lookAlikes` are the records with the same text. Those in `before`, which existed before the
 * first try, and those that other requests have created are skipped. Without `before`, nobody can
 * tell old records from new ones, so the result is undefined.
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
