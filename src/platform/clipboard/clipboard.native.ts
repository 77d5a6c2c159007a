/*
 * Copies a text, waiting for it first if it is a promise.
 */
import {setStringAsync} from 'expo-clipboard'

import type {Clipboard} from './contract'

export const clipboard: Clipboard = {
  async setText(text) {
    if (!(await setStringAsync(await text))) throw new Error('The phone refused to copy')
  },
}
