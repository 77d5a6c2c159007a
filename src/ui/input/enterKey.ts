import type {TextInputSubmitEditingEvent} from 'react-native'

import {notePress} from '@/core/presses'

import {isHeldKey} from '../browserManners'

type Submit = (event: TextInputSubmitEditingEvent) => void

/** Enter in a field is a press: a held key makes one, and what it brings up does not take the next. */
export const onEnter = (submit?: Submit) =>
  submit &&
  ((event: TextInputSubmitEditingEvent) => {
    if (isHeldKey(event)) return
    notePress(event)
    submit(event)
  })
