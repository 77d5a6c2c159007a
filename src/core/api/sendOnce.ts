import {agreed, outcomeOf, type Answer} from './envelope'

type Sending<Data> = {
  /** An earlier try got no answer, and nobody knows yet what became of it. */
  wasLost: boolean
  send: () => Promise<Answer<Data>>
  /**
   * Asks the server for what was sent: a yes when it is there, a no when it is not. A refused question
   * is a no as well; nothing only stands for a question without an answer.
   */
  find: () => Promise<Answer<Data>>
}

/**
 * For a write that must not be stored twice, and that the server can be asked for afterwards.
 *
 * After a lost answer a yes is certain and a no is not, since a slow server may still be at work. Both a
 * no and no word at all give nothing then: say that it may be stored, and keep that with what was sent.
 * The next try hands it in as `wasLost`, and looks before it sends.
 */
export async function sendOnce<Data>({wasLost, send, find}: Sending<Data>): Promise<Answer<Data>> {
  const earlier = wasLost ? await find() : {status: false}
  if (outcomeOf(earlier) !== 'refused') return earlier

  const answer = await send()
  if (outcomeOf(answer) !== 'unknown') return answer
  const found = await find()
  return agreed(found) ? found : undefined
}

/** Each record of the server is the answer to one write. */
const answers = new Set<string>()

/** The record has answered a write, and is no answer to another one with the same content. */
export const takeAsAnswer = (kind: string, id: string) => void answers.add(`${kind}/${id}`)

/**
 * Of the records that look like a write without an answer, the one that is it: none that was there
 * `before` the first try, and none that has answered another write.
 */
export function findAnswer<Row extends {id: string}>(
  kind: string,
  lookAlikes: readonly Row[],
  before: readonly string[],
) {
  const found = lookAlikes.find(({id}) => !before.includes(id) && !answers.has(`${kind}/${id}`))
  if (found) takeAsAnswer(kind, found.id)
  return found
}
