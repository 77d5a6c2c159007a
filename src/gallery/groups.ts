/*
 * Lists the pages of the gallery in the order in which its menu shows them. The gallery opens a
 * page from here, and its test draws each entry once, so adding a page to the list also puts it
 * under test.
 */
import {Buttons} from './groups/Buttons'
import {Carousels} from './groups/Carousels'
import {Controls} from './groups/Controls'
import {Fields} from './groups/Fields'
import {Filters} from './groups/Filters'
import {Forms} from './groups/Forms'
import {Headers} from './groups/Headers'
import {HtmlTexts} from './groups/HtmlTexts'
import {Links} from './groups/Links'
import {Lists} from './groups/Lists'
import {Media} from './groups/Media'
import {Orders} from './groups/Orders'
import {Payments} from './groups/Payments'
import {Pictures} from './groups/Pictures'
import {PinSheets} from './groups/PinSheets'
import {ProductCards} from './groups/ProductCards'
import {ProductGrid} from './groups/ProductGrid'
import {Sheets} from './groups/Sheets'
import {States} from './groups/States'
import {TabRoutes} from './groups/TabRoutes'
import {Theme} from './groups/Theme'

/**
 * The titles serve as React keys in the menu and name the test cases, so they must differ from
 * each other. Each `Page` is drawn without props and has to bring its own data and state.
 */
export const GROUPS = [
  {title: 'Theme', Page: Theme},
  {title: 'Buttons', Page: Buttons},
  {title: 'Fields', Page: Fields},
  {title: 'Forms and dates', Page: Forms},
  {title: 'Pictures', Page: Pictures},
  {title: 'Sheets and dialogs', Page: Sheets},
  {title: 'PIN sheets', Page: PinSheets},
  {title: 'States', Page: States},
  {title: 'Carousels', Page: Carousels},
  {title: 'HTML', Page: HtmlTexts},
  {title: 'Media', Page: Media},
  {title: 'Lists', Page: Lists},
  {title: 'Headers and menus', Page: Headers},
  {title: 'Product cards', Page: ProductCards},
  {title: '1,000 cards', Page: ProductGrid},
  {title: 'Filters', Page: Filters},
  {title: 'Top tabs', Page: TabRoutes},
  {title: 'Orders', Page: Orders},
  {title: 'Paying', Page: Payments},
  {title: 'Payment links', Page: Links},
  {title: 'Controls', Page: Controls},
]
