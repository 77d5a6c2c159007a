import type {TextInputSubmitEditingEvent} from 'react-native'

import {notePress} from '@/core/presses'

import {isHeldKey} from '../browserManners'

type Submit = (event: TextInputSubmitEditingEvent) => void

/**
 * Protects a text field against repeated Enter. A key that is held down submits only once, and a
 * second Enter right after the first can't confirm the dialog that the first has opened.
 */
export const onEnter = (submit?: Submit) =>
  submit &&
  ((event: TextInputSubmitEditingEvent) => {
    if (isHeldKey(event)) return
    notePress(event)
    submit(event)
  })
