import {Buttons} from './groups/Buttons'
import {Carousels} from './groups/Carousels'
import {Fields} from './groups/Fields'
import {Lists} from './groups/Lists'
import {Pictures} from './groups/Pictures'
import {Sheets} from './groups/Sheets'
import {States} from './groups/States'
import {Theme} from './groups/Theme'

/** A new group of parts is one file in `groups/` and one line here. */
export const GROUPS = [
  {title: 'Theme', Page: Theme},
  {title: 'Buttons', Page: Buttons},
  {title: 'Fields', Page: Fields},
  {title: 'Pictures', Page: Pictures},
  {title: 'Sheets and dialogs', Page: Sheets},
  {title: 'States', Page: States},
  {title: 'Carousels', Page: Carousels},
  {title: 'Lists', Page: Lists},
]
