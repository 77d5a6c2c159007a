import {memberCell, readCell, watchMember, writeCell} from '../state/cells'
import {push} from '../state/updaters'
import {agreed, outcomeOf, type Answer} from './envelope'

type Sending<Data> = {
  /** An earlier try got no answer, so the server may have carried it out. */
  isUnanswered: boolean
  send: () => Promise<Answer<Data>>
  /** Looks for the saved record. `{status: false}` means that the server doesn't have it. */
  find: () => Promise<Answer<Data>>
}

/**
 * Sends a request that must not be carried out twice. If its outcome stays unknown, pass
 * `isUnanswered` at the next try.
 */
export async function sendOnce<Data>({
  isUnanswered,
  send,
  find,
}: Sending<Data>): Promise<Answer<Data>> {
  const hasMemberLeft = watchMember()
  const earlier = isUnanswered ? await find() : {status: false}
  if (outcomeOf(earlier) !== 'refused') return earlier
  // Somebody else may be signed in by now, and the request would go out in their name.
  if (hasMemberLeft()) return undefined

  const answer = await send()
  if (outcomeOf(answer) !== 'unknown' || hasMemberLeft()) return answer
  const found = await find()
  return agreed(found) ? found : undefined
}

/** Records that `claimRecord` ignores, such as "comment/12". */
const aClaimedRecords = memberCell<string[]>('@app/answers', [])

/** Marks a saved record, so that `claimRecord` ignores it. */
export const markAsClaimed = (kind: string, id: string) =>
  writeCell(aClaimedRecords, push(`${kind}/${id}`))

/**
 * After a lost answer, finds the record that the request has created. `lookAlikes` are the server's
 * records with the same content as the sent one.
 */
export function claimRecord<Row extends {id: string}>(
  kind: string,
  lookAlikes: readonly Row[],
  /** Ids of the records that existed before the request was first sent. */
  before: readonly string[] | undefined,
) {
  const taken = readCell(aClaimedRecords)
  const found =
    before && lookAlikes.find(({id}) => !before.includes(id) && !taken.includes(`${kind}/${id}`))
  if (found) markAsClaimed(kind, found.id)
  return found
}
