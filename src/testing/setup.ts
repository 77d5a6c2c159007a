import {setLocale} from '@/core/i18n/translator'
import {hideSnackbar} from '@/core/snackbar'
import {resetAllCells} from '@/core/state/cells'

beforeEach(() => {
  resetAllCells()
  setLocale('id')
})

afterAll(hideSnackbar)
