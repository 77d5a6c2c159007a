import type {TextInputSubmitEditingEvent} from 'react-native'

import {notePress} from '@/core/presses'

import {isHeldKey} from '../browserManners'

type Submit = (event: TextInputSubmitEditingEvent) => void

/**
 * Makes Enter in a field count as a press. A key that is held down submits once, and a second Enter
 * right after the first can't confirm the dialog that the first has opened.
 */
export const onEnter = (submit?: Submit) =>
  submit &&
  ((event: TextInputSubmitEditingEvent) => {
    if (isHeldKey(event)) return
    notePress(event)
    submit(event)
  })
