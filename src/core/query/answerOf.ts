import {reportError} from '../reportError'

type Source = {key: readonly [identifier: string, ...unknown[]]}

/**
 * Returns what `load` resolves to. If `load` throws, that is a bug: it is reported, and undefined is
 * returned, as for a lost answer. So the screen never shows the error's English message.
 */
export async function answerOf<Answer>({key}: Source, load: () => Promise<Answer>) {
  try {
    return await load()
  } catch (error) {
    reportError(error, `Loading "${key[0]}"`)
  }
}
