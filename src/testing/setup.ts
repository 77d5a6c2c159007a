/*
 * Gives each test a factory-fresh phone, reset cells and the Indonesian locale, whatever ran
 * before it.
 */
import {setLocale} from '@/core/i18n/translator'
import {hideSnackbar} from '@/core/snackbar'
import {resetAllCells} from '@/core/state/cells'

import './crashes'
import {phone} from './doubles/phone'

beforeEach(() => {
  phone.reset()
  resetAllCells()
  setLocale('id')
})

afterAll(hideSnackbar)
