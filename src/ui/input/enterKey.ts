import type {TextInputSubmitEditingEvent} from 'react-native'

import {notePress} from '@/core/presses'

import {isHeldKey} from '../browserManners'

type Submit = (event: TextInputSubmitEditingEvent) => void

/** Lets an Enter key that is held down submit only once. */
export const onEnter = (submit?: Submit) =>
  submit &&
  ((event: TextInputSubmitEditingEvent) => {
    if (isHeldKey(event)) return
    // Keeps a second Enter from confirming the dialog that this one opens.
    notePress(event)
    submit(event)
  })
