import {memberCell, readCell, watchMember, writeCell} from '../state/cells'
import {push} from '../state/updaters'
import {agreed, outcomeOf, type Answer} from './envelope'

type Sending<Data> = {
  /** An earlier try got no answer, and nobody knows yet what became of it. */
  isUnanswered: boolean
  send: () => Promise<Answer<Data>>
  /**
   * Asks the server for what was sent: a yes when it is there, a no when it is not. Nothing when nobody
   * knows: the question got no answer, or no verdict (`isVerdict`), as from a busy server.
   */
  find: () => Promise<Answer<Data>>
}

/**
 * For a write that must not be stored twice, and that the server can be asked for afterwards.
 *
 * After a lost answer a yes is certain and a no is not, since a slow server may still be at work. Both a
 * no and no word at all give nothing then: say that it may be stored, and keep that with what was sent.
 * The next try hands it in as `isUnanswered`, and looks before it sends.
 */
export async function sendOnce<Data>({
  isUnanswered,
  send,
  find,
}: Sending<Data>): Promise<Answer<Data>> {
  const hasMemberLeft = watchMember()
  const earlier = isUnanswered ? await find() : {status: false}
  if (outcomeOf(earlier) !== 'refused') return earlier
  // Or it would go out in the name of whoever is there by now.
  if (hasMemberLeft()) return undefined

  const answer = await send()
  if (outcomeOf(answer) !== 'unknown' || hasMemberLeft()) return answer
  const found = await find()
  return agreed(found) ? found : undefined
}

/** Each record of the server is the answer to one write. */
const aAnswers = memberCell<string[]>('@app/answers', [])

/** The record has answered a write, and is no answer to another one with the same content. */
export const takeAsAnswer = (kind: string, id: string) => writeCell(aAnswers, push(`${kind}/${id}`))

/**
 * Of the records that look like a write without an answer, the one that is it: none that was there
 * `before` the first try, and none that has answered another write. While nobody knows what was there,
 * a look-alike proves nothing: it may be stored, and the next try sends.
 */
export function claimAnswer<Row extends {id: string}>(
  kind: string,
  lookAlikes: readonly Row[],
  before: readonly string[] | undefined,
) {
  const taken = readCell(aAnswers)
  const found =
    before && lookAlikes.find(({id}) => !before.includes(id) && !taken.includes(`${kind}/${id}`))
  if (found) takeAsAnswer(kind, found.id)
  return found
}
